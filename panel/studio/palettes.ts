/*
 * Holds the colour sets that turn one scene into different pictures. The scenes pick layers by
 * position, from 0 for the farthest to 3 for the nearest, so a palette needs four of them, here
 * ordered from light to dark. Light and accent are meant to stand out against these.
 */
import type { Palette } from './canvas.ts';

export const dawn: Palette = {
  sky: ['#5b5f97', '#e58c8a', '#ffd6a5'],
  light: '#fff1cf',
  layers: ['#c77d86', '#8f5b7c', '#573f66', '#2c2546'],
  accent: '#ffb703',
};
export const night: Palette = {
  sky: ['#0b1033', '#27346f', '#7a6fb0'],
  light: '#fdf3d0',
  layers: ['#4a4f92', '#30366f', '#1d2250', '#0d1030'],
  accent: '#ffcf56',
};
export const lagoon: Palette = {
  sky: ['#0f5e7a', '#43b0b1', '#d8f3dc'],
  light: '#fffbe6',
  layers: ['#5fb3a8', '#2f8589', '#175a6b', '#0a3447'],
  accent: '#ff8c61',
};
export const ember: Palette = {
  sky: ['#2b1642', '#a1315d', '#ff9e5e'],
  light: '#ffe3a3',
  layers: ['#a43e5c', '#6d2a55', '#431d47', '#1f1030'],
  accent: '#ffd166',
};
export const meadow: Palette = {
  sky: ['#6fc3df', '#bfe6e0', '#fdf6d8'],
  light: '#fffdf0',
  layers: ['#a3cfa0', '#6cab7f', '#3d7d63', '#1f5049'],
  accent: '#f4845f',
};
export const orchid: Palette = {
  sky: ['#3a1c71', '#b04ea1', '#ffc6d9'],
  light: '#fff0f6',
  layers: ['#b8609f', '#7d3c8c', '#4b2571', '#251448'],
  accent: '#7ae7ff',
};
