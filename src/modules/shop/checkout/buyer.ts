import { ApiMan } from '@/core/api/apiMan';
import { type ProfileResData, userProfile } from '@/features/profile/userProfile';

/** Loads the signed-in user's profile afresh. Returns nothing on failure. */
export const getLoggedInUserData = async (): Promise<ProfileResData | undefined> =>
  (await ApiMan.get(userProfile.apiSetuper, userProfile.request(1))).resData;

/** What is known of the buyer, by field name. */
export type BuyerDetails = Record<string, string | null | undefined>;

/** The fields of the order form, in the order in which the panel takes them. */
const orderFields = [
  'fullname',
  'mobile',
  'email',
  'address',
  'postalCode',
  'description',
] as const;
export type OrderFieldName = (typeof orderFields)[number];

export const ShopUserPaymentInfoReq = (details: BuyerDetails, userId: string): BuyerDetails => ({
  ...Object.fromEntries(orderFields.map((name) => [name, details[name] ?? null])),
  userId,
});
