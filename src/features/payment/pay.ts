import * as v from 'valibot';
import { ApiMan } from '@/core/api/apiMan';
import { generalUrl, type PanelModule } from '@/core/api/panelUrl';
import { device } from '@/core/device/device';
import { during, startVisit } from '@/core/page/visit';
import { pageStack } from '@/core/router/kivRouter';
import { BlocSubject } from '@/core/state/subject';
import { encodeUriPart } from '@/core/text/encodeUriPart';
import { changePayments } from './payments';

const GetPurchaseUrlResModel = v.object({
  paymentLink: v.nullish(v.string()),
  status: v.nullish(v.boolean()),
  msg: v.nullish(v.string()),
});

export interface PayRequest {
  module: PanelModule;
  /** The query's fields, in the order in which they are sent. */
  query: Record<string, string>;
  /** Reported for a failure that the panel doesn't explain. */
  failureText: string;
}

export interface BrowserPayment extends PayRequest {
  /** Passed to the module's `PaymentHandler` once it is paid. Stored unencrypted. */
  order: unknown;
}

export interface DeliveryOrder extends PayRequest {
  /** Reported if no reply arrives, so that the panel may have taken the order. */
  noReplyText: string;
}

type Failure = { status: 'failed'; message: string };
type OrderResult = { status: 'accepted' } | Failure;

/**
 * "busy": another payment is being opened, and nothing was sent. "left": the user has moved on, and
 * expects no message.
 */
export type PayResult = OrderResult | { status: 'busy' | 'left' };

/** True while a user waits for the bank's page. */
export const isPaying = new BlocSubject(false);

/**
 * Places the order and opens the bank, whose return link brings the outcome. If the user moves on
 * first, this resolves at once, so that they can start another payment, and the bank doesn't open.
 */
export async function payInBrowser(payment: BrowserPayment): Promise<PayResult> {
  if (isPaying.value) return { status: 'busy' };
  isPaying.add(true);
  const visit = startVisit();
  const result = await during(visit, openBank(payment, visit));
  isPaying.add(false);
  return result ?? { status: 'left' };
}

async function openBank(payment: BrowserPayment, visit: AbortSignal): Promise<OrderResult> {
  const { module, order, failureText } = payment;
  const pending = { moduleType: module.type, order, route: pageStack.page?.route, failureText };
  try {
    const reply = await send(payment);
    if ('message' in reply) return reply;
    const { paymentLink } = reply;
    if (!paymentLink || !/^https?:\/\//i.test(paymentLink)) {
      throw new Error('The reply has no http(s) payment link.');
    }
    if (!visit.aborted) await changePayments((stored) => ({ ...stored, pending }));
    if (!visit.aborted) await (await device()).openPaymentPage(paymentLink, visit);
    return { status: 'accepted' };
  } catch (error) {
    console.error("The bank can't be opened:", error);
    return failed(failureText);
  }
}

/**
 * Places an order that needs no bank: the reply itself confirms it. The order is final, so this waits
 * for the reply wherever the user goes.
 */
export async function placeOrder(order: DeliveryOrder): Promise<OrderResult> {
  const reply = await send(order, order.noReplyText);
  return 'message' in reply ? reply : { status: 'accepted' };
}

/** Returns the reply that accepts the order, or else the failure. */
async function send({ module, query, failureText }: PayRequest, noReplyText = failureText) {
  const setup = { url: payUrl(module, query), schema: GetPurchaseUrlResModel, isWrite: true };
  const { statusCode, resData } = await ApiMan.get(setup);
  if (!resData) return failed(noReplyText);
  if (statusCode !== 200 || !resData.status) return failed(resData.msg || failureText);
  return resData;
}

const failed = (message: string): Failure => ({ status: 'failed', message });

/** Holds the app token and the buyer's details: never log it. */
function payUrl(module: PanelModule, query: PayRequest['query']): string {
  const fields = Object.entries(query).map(([name, text]) => `${name}=${encodeUriPart(text)}`);
  return `${generalUrl(module, 'payment/pay')}?${fields.join('&')}`;
}
