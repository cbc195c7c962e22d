import * as v from 'valibot';
import { ApiMan } from '@/core/api/apiMan';
import { generalUrl, type PanelModule } from '@/core/api/panelUrl';
import { device } from '@/core/device/device';
import { pageStack } from '@/core/router/kivRouter';
import { BlocSubject } from '@/core/state/subject';
import { encodeUriPart } from '@/core/text/encodeUriPart';
import { changePayments } from './payments';

const GetPurchaseUrlResModel = v.object({
  paymentLink: v.nullish(v.string()),
  status: v.nullish(v.boolean()),
  msg: v.nullish(v.string()),
});
type GetPurchaseUrlResModel = v.InferOutput<typeof GetPurchaseUrlResModel>;

export interface PayRequest {
  module: PanelModule;
  /** The query's fields, in the order in which they are sent. */
  query: Record<string, string>;
  /** Reported for a failure that the panel doesn't explain. */
  failureText: string;
}

export interface BrowserPayment extends PayRequest {
  /** Stored unencrypted until the payment ends, then passed to the module's `PaymentHandler`. */
  order: unknown;
}

/** "busy": another pay request is running, and nothing was sent. */
export type PayResult = { status: 'accepted' | 'busy' } | { status: 'failed'; message: string };

/** True while a pay request runs or the bank's page is loading. */
export const isPaying = new BlocSubject(false);

/** Places the order and opens the bank. The outcome arrives later, with the return link. */
export function payInBrowser({ order, ...request }: BrowserPayment): Promise<PayResult> {
  const route = pageStack.entries.findLast((entry) => entry.route)?.route;
  const { module, failureText } = request;
  return sendPayRequest(request, async ({ paymentLink }) => {
    if (!paymentLink || !/^https?:\/\//i.test(paymentLink)) {
      throw new Error('The reply has no http(s) payment link.');
    }
    const pending = { moduleType: module.type, order, route, failureText };
    await changePayments((stored) => ({ ...stored, pending }));
    await (await device()).openPaymentPage(paymentLink);
  });
}

/** Places an order that needs no bank: the reply itself confirms it. */
export const placeOrder = (request: PayRequest): Promise<PayResult> => sendPayRequest(request);

async function sendPayRequest(
  request: PayRequest,
  onAccepted?: (reply: GetPurchaseUrlResModel) => Promise<void>,
): Promise<PayResult> {
  if (isPaying.value) return { status: 'busy' };
  isPaying.add(true);
  try {
    const setup = { url: payUrl(request), schema: GetPurchaseUrlResModel };
    const { statusCode, resData } = await ApiMan.get(setup);
    if (statusCode !== 200 || !resData?.status) return failed(resData?.msg || request.failureText);
    await onAccepted?.(resData);
    return { status: 'accepted' };
  } catch (error) {
    console.error("The bank can't be opened:", error);
    return failed(request.failureText);
  } finally {
    isPaying.add(false);
  }
}

const failed = (message: string): PayResult => ({ status: 'failed', message });

/** Holds the app token and the buyer's details: never log it. */
function payUrl({ module, query }: PayRequest): string {
  const fields = Object.entries(query).map(([name, text]) => `${name}=${encodeUriPart(text)}`);
  return `${generalUrl(module, 'payment/pay')}?${fields.join('&')}`;
}
