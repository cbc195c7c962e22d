/*
 * Checks the menu records, the home menu included, against the table of directories and the
 * picture files.
 */
import { existsSync } from 'node:fs';
import { expect, test } from 'vitest';
import { directories } from './directories';
import { homeMenu } from './homeMenu';
import { menus } from './menus';

const all = [homeMenu, ...menus];
const known = Object.values(directories).flatMap((ofType) => Object.keys(ofType));

test('each menu has one record', () => {
  // Sorted on both sides, since only the content counts. Duplicates stay in the list, so a menu
  // recorded twice fails just like a missing one.
  const byDirectory = all.map(({ directory, id }) => [directory, id]).sort();
  expect(byDirectory).toEqual(Object.entries(directories.Menu).sort());
});

test.each(all)(
  '$title: every tile has an existing picture and a known target',
  ({ tiles, slide }) => {
    const pictures = tiles.map(([, picture]) => picture).concat(slide ?? []);
    expect(pictures.filter((picture) => !existsSync(`public/assets/${picture}`))).toEqual([]);
    expect(known).toEqual(expect.arrayContaining(tiles.map(([, , directory]) => directory)));
  },
);
