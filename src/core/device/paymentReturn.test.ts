/*
 * Feeds return links to `purchaseBackLink` and checks which callback of the waiting payment it
 * calls.
 */
import { expect, test, vi } from 'vitest';
import { paymentInProgress, purchaseBackLink } from './paymentReturn';

test.each([
  ['narvil://pay?status=success&ref=a=77', 'success', '77'],
  ['narvil://pay?status=Success&ref=9', 'failure', 'Success'],
  ['narvil://pay&x', 'failure', 'narvil://pay'],
  ['narvil://pay?status=success', undefined, undefined],
  ['narvil://pay?a&status=success', undefined, undefined],
])('the link %s means %s', (link, outcome, text) => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  const told: unknown[] = [];
  paymentInProgress.current = {
    onPaymentSuccess: (value) => told.push('success', value),
    onPaymentFailure: (status) => told.push('failure', status),
  };
  purchaseBackLink(link);
  expect(told).toEqual(outcome ? [outcome, text] : []);
});
