/*
 * Draws three scenes, a skyline at night, a walker in the rain and a train on a viaduct, from the
 * helpers in canvas.ts. Later elements cover earlier ones, so the scenes are joined from back to
 * front. Positions are fractions of the canvas, while detailed figures use fixed units inside a
 * group scaled by height / 800, so both follow the picture's size.
 */
import {
  between,
  circle,
  group,
  line,
  path,
  rect,
  type Scene,
  stars,
  sun,
  times,
} from './canvas.ts';

export const skyline: Scene = (canvas) => {
  const { width, height, colours, random } = canvas;
  // Row 1 has 13 buildings, each a twelfth of the width, and row 3 has 9, each an eighth. The one
  // extra building covers the right edge, as the row starts at -10.
  const rows = [1, 2, 3].map((row) =>
    times(15 - row * 2, (index) => {
      const wide = width / (14 - row * 2);
      // The last factor falls from 0.9 to 0.5 over the rows, so nearer buildings are lower on the
      // whole and the farther ones show above them.
      const tall = height * between(random, 0.2, 0.52) * (1.1 - row * 0.2);
      const [x, y] = [index * wide - 10, height - tall];
      // A floor takes 34 units: a building 300 tall gets 8. Rounding down keeps the lowest window
      // inside the wall, since it ends at 18 + 7 * 34 + 15 = 271.
      const windows = times(Math.floor(tall / 34), (floor) =>
        times(4, (column) =>
          random.chance(0.4)
            ? rect(
                x + wide * (0.14 + column * 0.2),
                y + 18 + floor * 34,
                wide * 0.1,
                15,
                colours.accent,
                'opacity=".85"',
              )
            : '',
        ),
      );
      // Windows follow the wall so that they are painted on it. The fallback is for the type
      // checker, as rows 1 to 3 have a colour.
      return rect(x, y, wide * 0.94, tall, colours.layers[row] ?? '') + windows;
    }),
  );
  // The buildings are drawn last but took their random values first; moving `rows` below this
  // would change the picture.
  return stars(canvas, 60) + sun(canvas, width * 0.7, height * 0.22, height * 0.08) + rows.join('');
};

export const rain: Scene = (canvas) => {
  const { width, height, colours, random } = canvas;
  const lights = times(18, () =>
    circle(
      random.below(width),
      height * between(random, 0.15, 0.62),
      between(random, 16, 56),
      random.chance(0.6) ? colours.accent : colours.light,
      0.28,
    ),
  );
  const drops = times(90, () =>
    line(`M${random.below(width)} ${random.below(height)} l-10 46`, '#fff', 2.4, 'opacity=".35"'),
  );
  // Drawn around the origin, from the umbrella's tip at -330 to the feet at about 130, so that the
  // same markup can serve for the figure and its reflection.
  const walker =
    path(
      'M-150 -160 Q-140 -310 0 -316 Q140 -310 150 -160 Q112 -186 76 -160 Q38 -186 0 -160 Q-38 -186 -76 -160 Q-112 -186 -150 -160Z',
      colours.accent,
    ) +
    line('M0 -330 V-40', colours.layers[3], 7) +
    circle(-34, -122, 30, colours.layers[3]) +
    path('M-84 40 Q-80 -84 -34 -86 Q12 -84 16 40Z', colours.layers[3]) +
    line('M-52 30 L-56 130 M-16 30 L-8 130 M-10 -54 L2 -20', colours.layers[3], 20);
  // The second walker is the reflection: its negative vertical scale turns it upside down, and
  // 1900 against 800 flattens it to about 42%. Opacity is set on the group so that overlapping
  // parts fade as one. The drops come last to fall in front.
  return (
    lights +
    rect(0, height * 0.74, width, height, colours.layers[3], 'opacity=".75"') +
    group(`translate(${width / 2} ${height * 0.72}) scale(${height / 800})`, walker) +
    group(
      `translate(${width / 2} ${height * 0.92}) scale(${height / 800} ${-height / 1900})`,
      `<g opacity=".3">${walker}</g>`,
    ) +
    drops
  );
};

export const train: Scene = (canvas) => {
  const { width, height, colours } = canvas;
  // A car is 370 wide and starts at its left edge. Its wheels end at y = 8, just over the top of
  // the viaduct at 0.
  const car = (x: number) =>
    group(
      `translate(${x} 0)`,
      rect(0, -150, 370, 130, colours.accent, 'rx="18"') +
        rect(0, -60, 370, 16, colours.light) +
        times(5, (index) => rect(26 + index * 66, -126, 48, 48, colours.light, 'rx="8"')) +
        circle(70, -14, 22, colours.layers[3]) +
        circle(300, -14, 22, colours.layers[3]),
    );
  // The arches have the colour of the ground behind the viaduct, so they look like openings. They
  // are 120 wide and 170 apart, which leaves pillars of 50.
  const arches = times(9, (index) =>
    path(`M${index * 170} 300 V60 a60 60 0 0 1 120 0 V300Z`, colours.layers[1]),
  );
  // The cars start at 60, 450 and 840, leaving 20 units between them. Nothing here is random, so
  // the seed makes no difference.
  return (
    sun(canvas, width * 0.3, height * 0.28, height * 0.09) +
    path(
      `M0 ${height * 0.7} L${width * 0.25} ${height * 0.4} L${width * 0.45} ${height * 0.62} L${width * 0.72} ${height * 0.36} L${width} ${height * 0.66} V${height} H0Z`,
      colours.layers[0],
    ) +
    rect(0, height * 0.78, width, height, colours.layers[1]) +
    group(
      `translate(0 ${height * 0.66}) scale(${height / 800})`,
      rect(-10, 0, 2000, 320, colours.layers[2]) +
        arches +
        [0, 390, 780].map((x) => car(x + 60)).join(''),
    )
  );
};
