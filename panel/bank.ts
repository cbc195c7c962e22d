import type { IncomingMessage, ServerResponse } from 'node:http';
import * as v from 'valibot';
import capacitor from '../capacitor.config.json' with { type: 'json' };
import { bankPage } from './bankPage.ts';
import { dated } from './content/dates.ts';
import { type Call, type Endpoint, expectPost, read } from './endpoint.ts';
import { Refusal } from './refusal.ts';

const gatewayNames = {
  parsian: 'پارسیان',
  paymentOnDelivery: 'پرداخت هنگام تحویل',
  zarinpal: 'زرین پال',
  pay: 'پی',
  idpay: 'آی دی پی',
};
type Gateway = keyof typeof gatewayNames;

/** Schemas for the fields of a pay query, which are all strings. */
export const payFields = {
  gateway: v.picklist(Object.keys(gatewayNames) as Gateway[]),
  amount: v.pipe(v.string(), v.digits(), v.transform(Number)),
  /** A JSON string, with its keys in the order of `schema`. */
  json: <Value>(schema: v.GenericSchema<unknown, Value>) =>
    v.pipe(
      v.string(),
      v.transform((text) => read(schema, text)),
    ),
};

/** The bank's record of a payment, with the field names of the invoices. */
export interface Receipt {
  factorId: string;
  gateway: Gateway;
  gateway_name: string;
  tracking_code: string;
  date_added: string;
  price: number;
}

/** A module's answer to a pay request: an order, or the message that declines it. */
export type Order = { title: string; onPaid(receipt: Receipt): void } | { declined: string };

interface Payment {
  title: string;
  receipt: Receipt;
  returnUrl: string;
  /** Cleared once it has run. */
  onPaid?: (receipt: Receipt) => void;
}

/** Stands in for every payment gateway: one page with "pay" and "cancel". */
export class Bank {
  #payments = new Map<string, Payment>();

  /** A module's "payment/pay" endpoint. `schema` lists the query's fields in their order. */
  payEndpoint<Query extends { gateway: Gateway; amount: number }>(
    schema: v.GenericSchema<unknown, Query>,
    takeOrder: (query: Query) => Order,
  ): Endpoint {
    return (call) => {
      const query = readQuery(schema, call);
      const order = takeOrder(query);
      if ('declined' in order) return { status: false, msg: order.declined };
      const receipt = this.#receiptFor(query.gateway, query.amount);
      const payment = { ...order, receipt, returnUrl: returnUrlOf(call) };
      this.#payments.set(receipt.factorId, payment);
      if (query.gateway !== 'paymentOnDelivery') {
        return {
          status: true,
          paymentLink: `http://${call.headers.host}/bank/${receipt.factorId}`,
        };
      }
      settle(payment);
      return { status: true, msg: 'سفارش شما ثبت شد' };
    };
  }

  /** Serves /bank/ID, and the form's targets /bank/ID/pay and /bank/ID/cancel. */
  serve({ url = '', method }: IncomingMessage, response: ServerResponse): void {
    const [, , factorId = '', action] = url.split('/');
    const payment = this.#payments.get(factorId);
    if (!payment) throw new Refusal(404, `no payment "${factorId}"`);
    if (method !== 'POST') {
      response.writeHead(200, { 'Content-Type': 'text/html; charset=utf-8' });
      return void response.end(bankPage(payment.title, payment.receipt));
    }
    if (action === 'pay') settle(payment);
    const status = payment.onPaid ? 'failed' : 'success';
    const Location = `${payment.returnUrl}?status=${status}&factorId=${factorId}`;
    response.writeHead(303, { Location }).end();
  }

  #receiptFor(gateway: Gateway, price: number): Receipt {
    const number = this.#payments.size + 1;
    return {
      factorId: `f${String(number).padStart(23, '0')}`,
      gateway,
      gateway_name: gatewayNames[gateway],
      tracking_code: String(48_210_000 + number * 137),
      date_added: dated(new Date()).date,
      price,
    };
  }
}

function settle(payment: Payment): void {
  payment.onPaid?.(payment.receipt);
  payment.onPaid = undefined;
}

function readQuery<Query>(schema: v.GenericSchema<unknown, Query>, call: Call): Query {
  expectPost(call, /^$/);
  if (call.body.length > 0) throw new Refusal(400, 'body: none expected');
  const result = v.safeParse(schema, Object.fromEntries(call.query));
  if (!result.success) throw new Refusal(400, `query: ${v.summarize(result.issues)}`);
  const expected = Object.keys(result.output as object).join();
  if ([...call.query.keys()].join() !== expected) throw new Refusal(400, `key order: ${expected}`);
  return result.output;
}

/** A browser sends its origin. The packed app doesn't, and is reached by its deep link. */
const returnUrlOf = ({ headers }: Call): string =>
  headers.origin ? `${headers.origin}/` : `${capacitor.appId}://pay`;
