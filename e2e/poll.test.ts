/*
 * Takes one poll from an incomplete vote to a stored one, then reloads the same page to see that
 * the vote is remembered. The names of the requests sent on the way show which steps reached the
 * panel.
 */
import { expect, test } from 'vitest';
import { addressOf, openApp } from './phone.ts';

test('a vote needs every answer and no login, and is remembered after a reload', async () => {
  const page = await openApp();
  const requests: (string | undefined)[] = [];
  page.on('request', (request) => {
    // Records the first key of each poll request's body, which names the action. The refused first
    // vote sends nothing: 'addVote' occurs once in the final list, although the button is clicked
    // twice.
    if (/pollingGeneral/.test(request.url())) requests.push(Object.keys(request.postDataJSON())[0]);
  });
  await page.goto(addressOf('module/xn_rgbjgs3ed35g/main'));
  const vote = page.getByRole('button', { name: 'ثبت نظرسنجی' });
  await page.getByLabel('فروشگاه').check();
  await page.getByLabel('هر روز').check();
  await vote.click();
  await page.getByText('لطفا همه سوالات را پاسخ دهید').waitFor();
  await page.getByLabel('هیچ‌کدام').check();
  await vote.click();
  await page.getByText('با تشکر نظر شما ثبت شد').waitFor();
  await page.getByText('1%').first().waitFor();
  expect(requests).toEqual(['settings', 'questions', 'addVote', 'showResult']);
  await page.reload();
  await page.getByText('نظر شما قبلا ثبت شده').waitFor();
  // Nobody had chosen this answer before.
  const chosen = page.getByRole('radio', { name: 'هیچ‌کدام 1%', disabled: true });
  expect(await chosen.isChecked()).toBe(true);
});
