/*
 * Draws a singer's portrait from interchangeable parts. The outer function picks a hairstyle, an
 * accessory and a skin tone, and returns a scene that takes the other colours from the palette.
 * The parts share one coordinate square of 400 by 400 with the head centred on x = 200, so a new
 * part fits if it uses the same coordinates. The two tables of parts also supply the names that
 * the outer function accepts.
 */
import { circle, group, line, path, rect, type Scene } from './canvas.ts';

/** A performer. The hair, accessory and colours vary; the face is always the same. */
export const portrait =
  (hair: keyof typeof hairs, extra: keyof typeof extras, tone: string): Scene =>
  ({ width, height, colours }) => {
    // The square is centred across and stands on the bottom edge, so the shoulders are cut off
    // there in any format. At 1200 by 720, the scale is 1.8 and the square starts at x = 240, y =
    // 0.
    const size = Math.min(width, height) / 400;
    const dark = colours.layers[3];
    const [back, front] = hairs[hair](dark);
    // The order matters: the back hair goes under shoulders, neck and head, the front hair over
    // the face, and the accessory over everything.
    return (
      circle(width / 2, height * 0.47, height * 0.4, colours.accent) +
      group(
        `translate(${width / 2 - 200 * size} ${height - 400 * size}) scale(${size})`,
        back +
          path('M40 400 Q52 316 138 300 Q200 322 262 300 Q348 316 360 400Z', colours.layers[1]) +
          path('M172 240 H228 V296 Q200 330 172 296Z', tone) +
          path('M172 262 Q200 290 228 262 V274 Q200 300 172 274Z', '#000', 'opacity=".12"') +
          circle(136, 192, 13, tone) +
          circle(264, 192, 13, tone) +
          path(
            'M136 168 Q136 104 200 104 Q264 104 264 168 Q264 262 200 268 Q136 262 136 168Z',
            tone,
          ) +
          face(dark) +
          front +
          extras[extra](colours.light, dark),
      )
    );
  };

/**
 * The eyes and the mouth are arcs that sag in the middle, which gives closed eyes and a smile. The
 * eyes are centred on x = 168 and 232; the glasses rely on that.
 */
const face = (dark: string): string =>
  line('M156 192 q12 10 24 0 M220 192 q12 10 24 0', dark, 4.5) +
  line('M154 170 q13 -8 26 -2 M220 168 q13 -6 26 2', dark, 4) +
  line('M200 196 q-7 16 2 20', '#000', 3, 'opacity=".3"') +
  line('M184 234 q16 12 32 0', '#b3364b', 5) +
  circle(158, 216, 11, '#ff6f7d', 0.35) +
  circle(242, 216, 11, '#ff6f7d', 0.35);

/** Each style returns two layers: behind the head and in front of it. */
const hairs = {
  long: (colour: string) => [
    path(
      'M112 180 Q106 76 200 76 Q294 76 288 180 Q286 260 312 340 Q200 372 88 340 Q114 260 112 180Z',
      colour,
    ),
    path('M130 182 Q128 96 200 90 Q272 96 270 182 Q262 136 214 118 Q160 132 130 182Z', colour),
  ],
  bob: (colour: string) => [
    path(
      'M116 170 Q112 76 200 76 Q288 76 284 170 L290 258 Q262 276 240 262 H160 Q138 276 110 258Z',
      colour,
    ),
    path('M128 172 Q126 92 200 88 Q274 92 272 172 Q240 150 200 152 Q160 150 128 172Z', colour),
  ],
  quiff: (colour: string) => [
    '',
    path(
      'M132 176 Q118 112 152 90 Q190 52 250 78 Q284 98 268 176 Q262 140 244 126 Q196 140 160 122 Q140 140 132 176Z',
      colour,
    ),
  ],
  // Nine large circles surround the head and five smaller ones run along the forehead. Every pair
  // has both numbers, so the defaults of 0 serve the type checker only.
  curls: (colour: string) => [
    [
      [130, 130],
      [120, 170],
      [280, 170],
      [270, 130],
      [150, 96],
      [250, 96],
      [200, 82],
      [126, 208],
      [274, 208],
    ]
      .map(([x = 0, y = 0]) => circle(x, y, 34, colour))
      .join(''),
    [
      [150, 120],
      [176, 106],
      [204, 102],
      [230, 108],
      [252, 122],
    ]
      .map(([x = 0, y = 0]) => circle(x, y, 21, colour))
      .join(''),
  ],
  // Only the hair takes the given colour; the hat's colours are fixed. The hat is in the front
  // layer because it has to cover the top of the head, and its brim comes last to hide the dome's
  // lower edge.
  beanie: (colour: string) => [
    path('M118 180 Q114 120 200 110 Q286 120 282 180 L286 232 Q200 260 114 232Z', colour),
    path('M126 150 Q124 62 200 60 Q276 62 274 150Z', '#e9546b') +
      rect(120, 132, 160, 32, '#c93e57', 'rx="14"'),
  ],
  // The hair begins at y = 80 and overlaps the lower part of the bun, which reaches down to 98, so
  // the two join without a gap.
  bun: (colour: string) => [
    circle(200, 62, 36, colour) +
      path(
        'M120 180 Q114 80 200 80 Q286 80 280 180 Q272 220 262 226 H138 Q128 220 120 180Z',
        colour,
      ),
    path('M130 178 Q128 92 200 90 Q272 92 270 178 Q250 124 200 120 Q150 124 130 178Z', colour),
  ],
} satisfies Record<string, (colour: string) => [string, string]>;

const extras = {
  none: () => '',
  // The cups are drawn after the band and cover its ends at x = 122 and 278.
  headphones: (light: string) =>
    line('M122 188 Q112 70 200 68 Q288 70 278 188', light, 13) +
    rect(104, 168, 34, 58, light, 'rx="16"') +
    rect(262, 168, 34, 58, light, 'rx="16"'),
  // The lenses have a radius of 24, so their inner edges are at 192 and 208, exactly where the
  // bridge begins and ends.
  glasses: (_: string, dark: string) =>
    `<g fill="#fff" fill-opacity=".25" stroke="${dark}" stroke-width="5"><circle cx="168" cy="194" r="24"/><circle cx="232" cy="194" r="24"/></g>` +
    line('M192 192 q8 -6 16 0', dark, 5),
  // The turn of -38 degrees leans the microphone's head to the left, towards the mouth.
  microphone: (light: string, dark: string) =>
    group(
      'translate(262 300) rotate(-38)',
      rect(-13, -6, 26, 96, dark, 'rx="10"') +
        circle(0, -22, 27, light) +
        line('M-24 -26 H24 M-22 -14 H22 M-10 -46 V2 M10 -46 V2', dark, 2, 'opacity=".35"'),
    ),
} satisfies Record<string, (light: string, dark: string) => string>;
