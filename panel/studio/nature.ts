/*
 * Builds SVG markup for landscapes. The scenes place things by fractions of the canvas and stack
 * them from back to front: sky objects first, then layers of land in the palette's order, with
 * boats, tents or balloons put in between or on top. Helpers draw a single object around its own
 * origin, and the scene moves and scales it, usually by height / 800. The helpers share the
 * canvas's random source with the scenes, so the order of the calls is part of the result.
 */
import {
  between,
  type Canvas,
  circle,
  group,
  line,
  path,
  rect,
  ridge,
  type Scene,
  stars,
  sun,
  times,
} from './canvas.ts';

export const mountains: Scene = (canvas) => {
  const { width, height, colours, random } = canvas;
  // The ridges step down from 50% to 89% of the height. The mist over one ridge is drawn before
  // the next ridge, which therefore stands out against it.
  const hills = colours.layers.map(
    (colour, index) =>
      ridge(canvas, height * (0.5 + index * 0.13), height * 0.09, colour, 5 + index) +
      rect(0, height * (0.5 + index * 0.13), width, height * 0.2, 'url(#mist)', 'opacity=".5"'),
  );
  return (
    sun(canvas, width * between(random, 0.3, 0.7), height * 0.36, height * 0.08) +
    birds(canvas) +
    hills.join('')
  );
};

export const sea: Scene = (canvas) => {
  const { width, height, colours, random } = canvas;
  const [x, horizon] = [width * between(random, 0.35, 0.65), height * 0.58];
  // The glints get longer and lower with the index, as a reflection does towards the viewer. They
  // share x with the sun to stay below it; the random shift keeps their ends uneven.
  const glints = times(22, (index) => {
    const length = (30 + index * 7) * between(random, 0.4, 1.2);
    const y = horizon + 8 + index * height * 0.018;
    return line(
      `M${x - length + random.below(40)} ${y} h${length * 2}`,
      colours.light,
      3,
      'opacity=".55"',
    );
  });
  // The water covers whatever of the sun and the far ridge reaches below the horizon. Its
  // rectangle is as high as the picture and simply runs past the bottom edge.
  return (
    stars(canvas, 40) +
    sun(canvas, x, horizon - height * 0.13, height * 0.1) +
    ridge(canvas, horizon - 24, 20, colours.layers[0]) +
    rect(0, horizon, width, height, colours.layers[2]) +
    glints +
    group(`translate(${width * 0.24} ${height * 0.7}) scale(${height / 800})`, boat(canvas))
  );
};

/**
 * The origin is at the level of the deck: the hull hangs below it and the sails stand above, with
 * a gap between them for the mast.
 */
const boat = ({ colours }: Canvas): string =>
  path('M-90 0 H90 Q70 44 40 46 H-44 Q-74 40 -90 0Z', colours.layers[3]) +
  path('M-4 -14 V-210 Q-100 -90 -84 -14Z', colours.light) +
  path('M8 -14 V-180 Q76 -80 66 -14Z', colours.accent);

export const forest: Scene = (canvas) => {
  const { width, height, colours, random } = canvas;
  const rows = colours.layers.map((colour, row) => {
    const ground = height * (0.62 + row * 0.13);
    // Nearer rows have fewer but larger trees: 16 at a base scale of 0.7 at the back, 10 at 1.75
    // in front. The trees stand 20 below the ground line, so the ridge, drawn after them, hides
    // their feet.
    const trees = times(16 - row * 2, () =>
      group(
        `translate(${random.below(width)} ${ground + 20}) scale(${between(random, 0.7, 1.3) * (0.7 + row * 0.35) * (height / 800)})`,
        path('M0 -260 L44 -170 H24 L66 -90 H36 L84 0 H-84 L-36 -90 H-66 L-24 -170 H-44Z', colour),
      ),
    );
    return (
      trees +
      ridge(canvas, ground, 14, colour) +
      rect(0, ground - 90, width, 200, 'url(#mist)', 'opacity=".4"')
    );
  });
  return sun(canvas, width * 0.66, height * 0.3, height * 0.07) + birds(canvas) + rows.join('');
};

export const dunes: Scene = (canvas) => {
  const { width, height, colours } = canvas;
  const sand = colours.layers.map((colour, index) =>
    ridge(canvas, height * (0.56 + index * 0.12), height * 0.06, colour, 3),
  );
  // The tent goes between the third and the last dune, so that the front dune can cover its base.
  // This needs a palette with four layers: a missing sand[3] would be added to the markup as the
  // text "undefined".
  return (
    stars(canvas, 90) +
    sun(canvas, width * 0.74, height * 0.24, height * 0.06) +
    sand.slice(0, 3).join('') +
    group(`translate(${width * 0.34} ${height * 0.86}) scale(${height / 800})`, tent(canvas)) +
    sand[3]
  );
};

const tent = ({ colours }: Canvas): string =>
  circle(0, -40, 190, 'url(#glow)') +
  path('M0 -150 L130 0 H-130Z', colours.accent) +
  path('M0 -150 L34 0 H-34Z', colours.layers[3]) +
  path('M0 -150 L130 0 H64Z', colours.layers[1], 'opacity=".5"');

export const balloons: Scene = (canvas) => {
  const { width, height, colours } = canvas;
  // Across, down and size. A smaller size reads as farther away: 0.62 in a picture 720 high gives
  // a scale of 0.558.
  const spots = [
    [0.3, 0.36, 1],
    [0.68, 0.25, 0.62],
    [0.84, 0.5, 0.4],
  ] as const;
  const fleet = spots.map(([x, y, size]) =>
    group(`translate(${width * x} ${height * y}) scale(${(size * height) / 800})`, balloon(canvas)),
  );
  return (
    clouds(canvas) +
    ridge(canvas, height * 0.76, 40, colours.layers[0]) +
    ridge(canvas, height * 0.84, 40, colours.layers[1]) +
    ridge(canvas, height * 0.93, 30, colours.layers[2]) +
    fleet.join('')
  );
};

/**
 * Three nested shapes with the same top point make the stripes, so the widest has to come first.
 * The ropes reach 2 into the basket, which is drawn over their ends.
 */
const balloon = ({ colours }: Canvas): string =>
  path('M0 -170 C140 -170 170 -20 34 110 H-34 C-170 -20 -140 -170 0 -170Z', colours.accent) +
  path('M0 -170 C70 -170 84 -20 18 110 H-18 C-84 -20 -70 -170 0 -170Z', colours.light) +
  path('M0 -170 C26 -170 30 -20 8 110 H-8 C-30 -20 -26 -170 0 -170Z', colours.layers[1]) +
  line('M-32 112 L-20 150 M32 112 L20 150', colours.layers[3], 4) +
  rect(-24, 148, 48, 34, colours.layers[2], 'rx="8"');

export const lanterns: Scene = (canvas) => {
  const { width, height, colours, random } = canvas;
  const flying = times(26, (index) => {
    // Squaring keeps many lanterns small and distant: index 0 gives 0.25, 13 gives 0.5 and 25
    // about 1.17, before the height is applied. Larger ones come later and so cover the smaller
    // ones.
    const size = (0.25 + (index / 26) ** 2) * (height / 800);
    return group(
      `translate(${random.below(width)} ${height * between(random, 0.04, 0.72)}) scale(${size}) rotate(${random.below(16) - 8})`,
      circle(0, 0, 120, 'url(#glow)') +
        path('M-34 -46 Q0 -64 34 -46 L26 44 Q0 54 -26 44Z', colours.accent) +
        circle(0, 30, 14, colours.light),
    );
  });
  return (
    stars(canvas, 60) +
    flying +
    ridge(canvas, height * 0.84, 30, colours.layers[2]) +
    ridge(canvas, height * 0.93, 20, colours.layers[3])
  );
};

/**
 * Unlike the other objects, clouds ignore the picture's height in their scale, so they look
 * smaller in a larger picture.
 */
const clouds = ({ width, height, random }: Canvas): string =>
  times(5, () =>
    group(
      `translate(${random.below(width)} ${height * between(random, 0.08, 0.6)}) scale(${between(random, 0.6, 1.4)})`,
      path(
        'M-90 20 a30 30 0 0 1 20 -54 a48 48 0 0 1 88 -10 a36 36 0 0 1 56 64Z',
        '#fff',
        'opacity=".7"',
      ),
    ),
  );

/**
 * A bird is two arcs, each 18 wide. Their size is fixed in pixels; only their position follows the
 * canvas.
 */
const birds = ({ width, height, random, colours }: Canvas): string =>
  times(6, () =>
    line(
      `M${width * between(random, 0.15, 0.85)} ${height * between(random, 0.1, 0.3)} q9 -11 18 0 q9 -11 18 0`,
      colours.layers[2],
      3,
    ),
  );
