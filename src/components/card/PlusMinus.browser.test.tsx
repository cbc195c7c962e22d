/*
 * Clicks through the stepper's whole range inside a small parent that holds the count, since
 * `PlusMinus` only reports changes.
 */
import { useState } from 'react';
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { show } from '../testing/stage';
import { PlusMinus } from './PlusMinus';

const button = (name: string) => page.getByRole('button', { name });

/**
 * Starts at 1 with a limit of 3, so two clicks on plus reach the limit and two on minus lead back
 * to 1.
 */
function Line({ onDelete }: { onDelete: () => void }) {
  const [count, setCount] = useState(1);
  return (
    <PlusMinus
      count={count}
      limit={3}
      onChange={(by) => setCount(count + by)}
      onDelete={onDelete}
    />
  );
}

test('the count stays between one and the limit, and at one a delete button appears', async () => {
  const onDelete = vi.fn();
  show(<Line onDelete={onDelete} />);
  await button('یکی بیشتر').click();
  await button('یکی بیشتر').click();
  await expect.element(button('یکی بیشتر')).toHaveAttribute('aria-disabled', 'true');
  await button('یکی کمتر').click();
  await button('یکی کمتر').click();
  await button('حذف').click();
  // Deleting leaves the count at 1, because `Line` passes the deletion on without changing its
  // state.
  await expect.element(page.getByRole('status')).toHaveTextContent('۱');
  expect(onDelete).toHaveBeenCalledOnce();
});
