import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { show } from '../testing/stage';
import { PlusMinus } from './PlusMinus';

const button = (name: string) => page.getByRole('button', { name });

test('the count stays between one and the limit, and at one a delete button appears', async () => {
  const onChange = vi.fn();
  const onDelete = vi.fn();
  show(<PlusMinus count={1} limit={3} onChange={onChange} onDelete={onDelete} />);
  await button('یکی بیشتر').click();
  await button('یکی بیشتر').click();
  await expect.element(button('یکی بیشتر')).toBeDisabled();
  await button('یکی کمتر').click();
  await button('یکی کمتر').click();
  await button('حذف').click();
  expect(onChange.mock.calls.flat()).toEqual([2, 3, 2, 1]);
  expect(onDelete).toHaveBeenCalledOnce();
});
