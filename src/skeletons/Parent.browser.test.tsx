import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { swipe } from '@/components/testing/finger';
import { show } from '@/components/testing/stage';
import { PageStackView } from '@/core/navigation/PageStackView';
import { pageStack } from '@/core/router/kivRouter';
import { Parent } from './Parent';

test('a finger pulls the side menu in from the edge of any page', async () => {
  show(
    <>
      <Parent skeleton="theme_13" title="تازه‌ها" onRefresh={async () => true}>
        <p style={{ height: 400 }}>مطلب</p>
      </Parent>
      <PageStackView stack={pageStack} waiting={null} failed={() => null} />
    </>,
  );
  await expect.element(page.getByText('مطلب')).toBeVisible();
  await swipe({ x: innerWidth - 5, y: 200 }, { x: 150, y: 210 });
  await expect.element(page.getByRole('dialog', { name: 'منو' })).toBeVisible();
});
