/*
 * Presses a rendered page stack twice in quick succession at one spot and counts which button
 * handlers run. Both tests share one stack and fill its top entry with a button that covers the
 * screen, so the second press lands on whatever has just appeared there.
 */
import { useState } from 'react';
import { expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { doubleTap } from '@/components/testing/finger';
import { show } from '@/components/testing/stage';
import { PageStackView } from './PageStackView';
import { PageStack } from './pageStack';

const stack = new PageStack(() => undefined);
stack.start('');

const button = (name: string) => page.getByRole('button', { name });

test.each([
  ['tap', () => doubleTap({ x: 200, y: 400 })],
  ['click', () => userEvent.dblClick(button('card'))],
])('a double %s opens a page, but presses nothing on it', async (_, press) => {
  let pressed = 0;
  const fullScreen = (label: string, onClick: () => void) => (
    <button type="button" style={{ position: 'fixed', inset: 0 }} onClick={onClick}>
      {label}
    </button>
  );
  const picture = fullScreen('picture', () => pressed++);
  const card = fullScreen('card', () => void stack.openView(picture));
  // Replacing the top entry adds no history entry, and removes whatever an earlier test left on
  // top.
  void stack.open('', card, 'replace');
  show(<PageStackView stack={stack} waiting={null} failed={() => null} />);
  await expect.element(button('card')).toBeVisible();
  await press();
  await expect.element(button('picture')).toBeVisible();
  expect(pressed).toBe(0);
  // A separate click has a `detail` of 1, so it gets through: the new page isn't blocked for
  // longer than the double tap.
  await button('picture').click();
  expect(pressed).toBe(1);
});

function Toggle({ onPress }: { onPress: (label: string) => void }) {
  const [label, setLabel] = useState('add');
  // Reports the label from before the change, so the recorded calls tell which of the two buttons
  // was pressed. The stack's entries stay the same here; the label is all that differs.
  const press = () => {
    onPress(label);
    setLabel('open cart');
  };
  return (
    <button type="button" style={{ position: 'fixed', inset: 0 }} onClick={press}>
      {label}
    </button>
  );
}

test('a double tap on a button that turns into another one presses only the first', async () => {
  const onPress = vi.fn();
  void stack.open('', <Toggle onPress={onPress} />, 'replace');
  show(<PageStackView stack={stack} waiting={null} failed={() => null} />);
  await expect.element(button('add')).toBeVisible();
  await doubleTap({ x: 200, y: 400 });
  await button('open cart').click();
  expect(onPress.mock.calls).toEqual([['add'], ['open cart']]);
});
