import * as v from 'valibot';
import { ApiMan } from '@/core/api/apiMan';
import { generalUrl, type PanelModule } from '@/core/api/panelUrl';
import { device } from '@/core/device/device';
import { pageStack } from '@/core/router/kivRouter';
import { LoginRegisterModule } from '@/core/session/loginRegister';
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
  /** Reported instead if no reply arrives, so that the panel may have taken the order. */
  noReplyText?: string;
}

export interface BrowserPayment extends PayRequest {
  /** Passed to the module's `PaymentHandler` once it is paid. Stored unencrypted. */
  order: unknown;
}

/** "busy": another pay request is running, and nothing was sent. */
export type PayResult = { status: 'accepted' | 'busy' } | { status: 'failed'; message: string };

/** True while a pay request runs or the bank's page is loading. */
export const isPaying = new BlocSubject(false);

/** Whether a pay request is running whose user still waits for it. */
let isAwaited = () => false;

const currentPage = () => pageStack.entries.findLast(({ route }) => route);

/** Returns a function that tells whether the current page is still open, and its user signed in. */
export function startVisit(): () => boolean {
  const { departures } = LoginRegisterModule;
  const [page, departed] = [currentPage(), departures.value];
  return () => departures.value === departed && pageStack.entries.some((entry) => entry === page);
}

/**
 * Places the order and opens the bank, unless the user has left the page by then. The outcome arrives
 * later, with the return link.
 */
export function payInBrowser({ order, ...request }: BrowserPayment): Promise<PayResult> {
  const route = currentPage()?.route;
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
  if (isAwaited()) return { status: 'busy' };
  const isHere = startVisit();
  isAwaited = isHere;
  isPaying.add(true);
  try {
    const setup = { url: payUrl(request), schema: GetPurchaseUrlResModel, isWrite: true };
    const { statusCode, resData } = await ApiMan.get(setup);
    if (!resData) return failed(request.noReplyText ?? request.failureText);
    if (statusCode !== 200 || !resData.status) return failed(resData.msg || request.failureText);
    if (isHere()) await onAccepted?.(resData);
    return { status: 'accepted' };
  } catch (error) {
    console.error("The bank can't be opened:", error);
    return failed(request.failureText);
  } finally {
    // A user who left this page may have started another payment.
    if (isAwaited === isHere) {
      isAwaited = () => false;
      isPaying.add(false);
    }
  }
}

const failed = (message: string): PayResult => ({ status: 'failed', message });

/** Holds the app token and the buyer's details: never log it. */
function payUrl({ module, query }: PayRequest): string {
  const fields = Object.entries(query).map(([name, text]) => `${name}=${encodeUriPart(text)}`);
  return `${generalUrl(module, 'payment/pay')}?${fields.join('&')}`;
}
