/*
 * Sells timed access to one role. A payment request is matched to an offer, and when the bank
 * reports it paid, the purchase is put in a list held in memory. The role is not granted at that
 * moment: checkUserPayment finds the purchase by its receipt number and only then changes the
 * account. The invoices are made from the same list.
 */
import * as v from 'valibot';
import { type Bank, payFields, type Receipt } from '../bank.ts';
import { type Account, type Accounts, dayFromNow } from '../content/accounts.ts';
import { type Endpoints, posted } from '../endpoint.ts';
import { Refusal } from '../refusal.ts';
import { CheckPayment, GetFactors, Packages } from './account.requests.ts';
import { accepted, refused, sessionEnded } from './account.ts';

const text = v.string();

const PayQuery = v.strictObject({
  gateway: v.literal('zarinpal'),
  paymentRequirements: payFields.json(
    v.strictObject({ updateToRoleId: text, updateRoleName: text }),
  ),
  user: payFields.json(
    v.strictObject({ userId: text, fullname: text, username: text, email: text, mobile: text }),
  ),
  amount: payFields.amount,
  orderId: v.literal(''),
  token: v.literal(''),
  sku: text,
});

/**
 * Both offers lead to the same role and differ in length and price. Twelve months at 49,000 cost
 * 588,000, so the yearly price saves 198,000, about the four months its description promises.
 */
const offers = [
  {
    name: 'اشتراک یک‌ماهه',
    days: 30,
    price: 49_000,
    sku: 'vip-30',
    description: 'یک ماه دسترسی به همه‌ی مطالب بخش VIP',
    role_image: '/media/wide-3.webp',
  },
  {
    name: 'اشتراک یک‌ساله',
    days: 365,
    price: 390_000,
    sku: 'vip-365',
    description: 'یک سال دسترسی به همه‌ی مطالب بخش VIP، با چهار ماه هدیه نسبت به خرید ماهانه',
    role_image: '/media/wide-8.webp',
  },
];

interface Purchase {
  account: Account;
  offer: (typeof offers)[number];
  receipt: Receipt;
}

/** Sells the VIP role. The bank records a payment, and its confirmation grants the role. */
export function upgradeEndpoints(accounts: Accounts, bank: Bank): Endpoints {
  const roleId = accounts.vipRoleId;
  const purchases: Purchase[] = [];
  // Compares the account objects themselves, not their ids. This relies on the store returning the
  // same object by id and by session.
  const purchasesOf = (buyer: Account) => purchases.filter(({ account }) => account === buyer);
  return {
    accountsForSale: posted(Packages, () => ({
      packages: offers.map((offer) => ({ id: roleId, ...offer })),
    })),

    'payment/pay': bank.payEndpoint(PayQuery, ({ paymentRequirements, user, amount, sku }) => {
      const account = accounts.byId(user.userId);
      // Sku and price must belong together: "vip-30" with 49,000 is found, "vip-30" with 390,000
      // is not.
      const offer = offers.find((each) => each.sku === sku && each.price === amount);
      if (!account) return { declined: sessionEnded };
      // A missing account is declined with a message, while a package that does not match is
      // treated as a malformed request.
      if (!offer || paymentRequirements.updateToRoleId !== roleId)
        throw new Refusal(400, 'query: no package has this sku, amount and role');
      return {
        title: offer.name,
        // Adding at the front keeps the newest purchase first, which is also the order of the
        // invoices.
        onPaid: (receipt) => purchases.unshift({ account, offer, receipt }),
      };
    }),

    checkUserPayment: posted(CheckPayment, ({ userId, factorId, token }) => {
      const account = accounts.bySession(userId, token);
      if (!account) return refused(sessionEnded);
      // The search covers this account's purchases only, so a receipt number from another buyer is
      // not found.
      const paid = purchasesOf(account).find(({ receipt }) => receipt.factorId === factorId);
      return paid ? grant(paid, roleId) : refused('پرداختی با این شماره پیدا نشد');
    }),

    getUserFactors: posted(GetFactors, ({ userId, token }) => {
      const account = accounts.bySession(userId, token);
      if (!account) return refused(sessionEnded);
      return { factors: purchasesOf(account).map((paid) => invoiceOf(paid, roleId)) };
    }),
  };
}

/**
 * Changes the account in place. The access date is assigned, not added to an earlier one: it comes
 * from 30 or 365 days, counted when the payment is checked.
 */
function grant({ account, offer }: Purchase, roleId: string) {
  account.role = { id: roleId, name: offer.name };
  account.date_access = dayFromNow(offer.days);
  return accepted('حساب شما ارتقا یافت', {
    newRoleId: roleId,
    newAccessDate: account.date_access,
    newRoleName: offer.name,
  });
}

function invoiceOf({ account, offer, receipt }: Purchase, role: string) {
  // Name and contact details are read from the account now, so an older invoice shows later
  // changes to the profile.
  const { id: userId, fullname, username, email, mobile } = account;
  return {
    ...receipt,
    status: 1,
    products: { role, roleName: offer.name, price: offer.price },
    user_userId: userId,
    order_form: { userId, fullname, username, email, mobile },
  };
}
