import type { Phone } from './phone.ts';
import type { Figures } from './table.ts';

/** Opens a first screen, and tells when what stood there and what it weighed. */
export async function measureStart(phone: Phone, url: string, cpu: number): Promise<Figures> {
  const { page, slowDown, scriptMemory } = phone;
  await slowDown(cpu);
  await page.goto(url, { waitUntil: 'commit' });
  await page.waitForFunction('startFigures()');
  await page.waitForTimeout(2000);
  const figures = await page.evaluate<Figures>('startFigures()');
  return { ...figures, 'script memory, kB': (await scriptMemory()) / 1000 };
}
