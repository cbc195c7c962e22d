/*
 * Checks in a real browser that a `KivButton` made busy by its own form keeps the focus and blocks
 * further submissions.
 */
import { expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { usePending } from '@/core/page/usePending';
import { show } from '../testing/stage';
import { KivButton } from './KivButton';

/**
 * Never settles, so the form is still busy when the second and third attempts are made.
 */
const neverEnds = new Promise(() => {});

function SlowForm({ onSubmit }: { onSubmit: () => void }) {
  const [sending, send] = usePending();
  const submit = () => {
    // Counted before `send`, so a repeated submission would show up whatever `send` does with it.
    onSubmit();
    send(() => neverEnds);
  };
  return (
    <form action={submit}>
      <input />
      <KivButton type="submit" busy={sending}>
        send
      </KivButton>
    </form>
  );
}

test('a busy submit button keeps the focus, and its form is not submitted again', async () => {
  const onSubmit = vi.fn();
  show(<SlowForm onSubmit={onSubmit} />);
  const button = page.getByRole('button');
  await button.click();
  await expect.element(button).toHaveAttribute('aria-disabled', 'true');
  await expect.element(button).toHaveFocus();
  await userEvent.keyboard('{Enter}');
  // Enter in a text field submits through the form's submit button, so this attempt needs no focus
  // on the button.
  await userEvent.type(page.getByRole('textbox'), 'text{Enter}');
  expect(onSubmit).toHaveBeenCalledOnce();
});
