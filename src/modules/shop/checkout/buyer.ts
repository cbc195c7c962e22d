import { ApiMan } from '@/core/api/apiMan';
import { type ProfileResData, userProfile } from '@/features/profile/userProfile';

/** Loads the signed-in user's profile afresh. Returns nothing on failure. */
export const getLoggedInUserData = async (): Promise<ProfileResData | undefined> =>
  (await ApiMan.get(userProfile.apiSetuper, userProfile.request(1))).resData;

/** What is known of the buyer, by field name. */
export type BuyerDetails = Record<string, string | null | undefined>;

const keys = ['fullname', 'mobile', 'email', 'address', 'postalCode', 'description'];

export const ShopUserPaymentInfoReq = (details: BuyerDetails, userId: string): BuyerDetails => ({
  ...Object.fromEntries(keys.map((key) => [key, details[key] ?? null])),
  userId,
});
