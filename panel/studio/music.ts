/*
 * Builds SVG markup for scenes about music. A scene takes the canvas with its size, palette and
 * random source, and returns one string in which later shapes cover earlier ones, so the order of
 * concatenation is the depth order. Single objects are drawn around the origin at a fixed size and
 * then centred and scaled by a shared helper, while wide views place their shapes by fractions of
 * the width and height. Random values are drawn from the shared source in sequence, so an added or
 * moved draw changes whatever is drawn after it.
 */
import {
  between,
  type Canvas,
  circle,
  group,
  line,
  path,
  rect,
  type Scene,
  times,
} from './canvas.ts';

/**
 * Objects are designed for a shorter side of 800. A picture of 1200 by 720 gives 0.9, one of 800
 * by 800 gives 1.
 */
const unit = ({ width, height }: Canvas): number => Math.min(width, height) / 800;
/**
 * SVG applies the transforms to the content from right to left: it turns around its own origin, is
 * scaled, and then moves to the centre. With another order, the turn would swing it away from the
 * centre.
 */
const middle = (canvas: Canvas, content: string, turn = 0): string =>
  group(
    `translate(${canvas.width / 2} ${canvas.height / 2}) scale(${unit(canvas)}) rotate(${turn})`,
    content,
  );

export const stage: Scene = (canvas) => {
  const { width, height, colours, random } = canvas;
  // A beam is a triangle that starts above the top edge and is 220 wide where it meets the floor
  // at 80% of the height.
  const beams = times(7, (index) => {
    const x = (width * (index + 0.5)) / 7;
    const end = x + between(random, -260, 260);
    const colour = index % 2 ? colours.accent : colours.light;
    return path(`M${x} -20 L${end + 110} ${height * 0.8} H${end - 110}Z`, colour, 'opacity=".22"');
  });
  // The singers' feet are at their origin, so 0.78 puts them on the floor ellipse around 0.8. The
  // middle one is larger and seems nearer.
  const band = [-0.22, 0, 0.22].map((x, index) =>
    group(
      `translate(${width * (0.5 + x)} ${height * 0.78}) scale(${unit(canvas) * (index === 1 ? 1.15 : 0.95)})`,
      singer(colours.layers[3]),
    ),
  );
  // Dividing by 33 puts the first of the 34 heads on the left edge and the last on the right one.
  // The dark strip from 0.95 downwards joins them into one mass.
  const crowd = times(34, (index) => {
    const [x, y] = [(width * index) / 33, height * between(random, 0.9, 0.97)];
    const arm = random.chance(0.5)
      ? line(`M${x + 20} ${y + 40} l${random.below(30) - 8} -96`, '#0b0718', 15)
      : '';
    return circle(x, y, 30 * unit(canvas) + 8, '#0b0718') + arm;
  });
  return (
    beams +
    `<ellipse cx="${width / 2}" cy="${height * 0.8}" rx="${width * 0.46}" ry="${height * 0.07}" fill="${colours.light}" opacity=".5"/>` +
    band.join('') +
    rect(0, height * 0.95, width, height, '#0b0718') +
    crowd
  );
};

const singer = (colour: string): string =>
  `<ellipse cy="-238" rx="23" ry="28" fill="${colour}"/>` +
  rect(-8, -216, 16, 22, colour) +
  path('M-40 -190 Q0 -208 40 -190 L26 -112 L32 -84 H-32 L-26 -112Z', colour) +
  line('M-17 -84 L-34 -2 M17 -84 L40 -2', colour, 22) +
  line('M-36 -182 L-62 -136 L-18 -196 M37 -182 L66 -214 L74 -274', colour, 14) +
  line('M-18 -196 L-8 -214', colour, 9);

export const record: Scene = (canvas) => {
  const { colours } = canvas;
  // The radii run from 130 to 290, which keeps the grooves between the label at 112 and the rim at
  // 320.
  const grooves = times(
    9,
    (index) =>
      `<circle r="${130 + index * 20}" fill="none" stroke="#fff" stroke-opacity=".09" stroke-width="3"/>`,
  );
  // The two highlights are wedges whose arcs follow the rim; the second is the first turned by 180
  // degrees. The arm ends about 235 from the centre, so its head rests on the grooves.
  return middle(
    canvas,
    circle(20, 26, 320, '#000', 0.25) +
      circle(0, 0, 320, '#15131f') +
      grooves +
      path('M0 0 L-120 -297 A320 320 0 0 1 -20 -319Z', '#fff', 'opacity=".14"') +
      path('M0 0 L120 297 A320 320 0 0 1 20 319Z', '#fff', 'opacity=".14"') +
      circle(0, 0, 112, colours.accent) +
      circle(0, 0, 74, colours.light) +
      circle(0, 0, 12, '#15131f') +
      line('M370 -300 L340 -40 L214 96', colours.light, 16) +
      circle(370, -300, 40, colours.layers[1]) +
      rect(188, 78, 44, 62, colours.layers[1], 'rx="8" transform="rotate(42 210 100)"'),
  );
};

export const microphone: Scene = (canvas) => {
  const { width, height, colours, random } = canvas;
  const lights = times(26, () =>
    circle(
      random.below(width),
      random.below(height),
      between(random, 14, 70),
      random.chance(0.5) ? colours.accent : colours.light,
      between(random, 0.08, 0.3),
    ),
  );
  // One step draws a vertical and a horizontal line: x goes from -92 to 92 and y from -280 to -72.
  // The grid is rectangular, so the clip path has to cut it to the rounded head.
  const mesh = times(9, (index) =>
    line(
      `M${-92 + index * 23} -300 V-60 M-110 ${-280 + index * 26} H110`,
      '#000',
      3,
      'opacity=".28"',
    ),
  );
  // The lights are placed in the picture's own pixels, outside the centred group, so they are
  // neither scaled nor tilted with the microphone.
  return (
    lights +
    middle(
      canvas,
      `<clipPath id="head"><rect x="-104" y="-300" width="208" height="250" rx="104"/></clipPath>` +
        rect(-104, -300, 208, 250, colours.light, 'rx="104"') +
        `<g clip-path="url(#head)">${mesh}</g>` +
        rect(-112, -96, 224, 40, colours.layers[2], 'rx="14"') +
        path('M-78 -56 H78 L48 330 Q0 350 -48 330Z', colours.layers[3]) +
        path('M-60 -56 H-30 L-24 336 L-44 330Z', '#fff', 'opacity=".15"') +
        rect(-14, 30, 28, 64, colours.accent, 'rx="14"'),
      24,
    )
  );
};

export const cassette: Scene = (canvas) => {
  const { colours } = canvas;
  // The teeth turn around the origin, which the group has moved to the reel's centre. The 6 is the
  // middle of the window, which spans -62 to 74.
  const reel = (x: number) =>
    group(
      `translate(${x} 6)`,
      circle(0, 0, 58, '#fff') +
        times(6, (tooth) =>
          rect(-7, -52, 14, 20, colours.layers[3], `transform="rotate(${tooth * 60})"`),
        ) +
        circle(0, 0, 26, colours.layers[3], 0.25),
    );
  return middle(
    canvas,
    rect(-330, -196, 660, 430, '#000', 'rx="34" opacity=".22"') +
      rect(-340, -216, 680, 430, colours.layers[2], 'rx="34"') +
      rect(-296, -176, 592, 280, colours.light, 'rx="20"') +
      rect(-296, -110, 592, 34, colours.accent) +
      rect(-296, -72, 592, 16, colours.layers[0]) +
      rect(-190, -62, 380, 136, colours.layers[3], 'rx="68"') +
      reel(-118) +
      reel(118) +
      path('M-210 214 L-180 130 H180 L210 214Z', colours.layers[1]) +
      [-120, -50, 50, 120].map((x) => circle(x, 178, 11, colours.layers[3])).join(''),
    -8,
  );
};

export const cinema: Scene = (canvas) => {
  const { width, height, colours } = canvas;
  const [x, y, w, h] = [width * 0.14, height * 0.1, width * 0.72, height * 0.5];
  const seats = times(3, (row) =>
    times(9 - row, (seat) => {
      // The rows have 9, 8 and 7 seats, so they grow towards the viewer. A seat fills 80% of its
      // column: at a width of 1200, the back row's seats are about 107 wide, starting at 13.
      const size = (width / (9 - row)) * 0.8;
      const left = (width * (seat + 0.5)) / (9 - row) - size / 2;
      return rect(
        left,
        height * (0.66 + row * 0.12),
        size,
        height * 0.3,
        row === 2 ? '#1a0d20' : (colours.layers[2 + (row % 2)] ?? ''),
        'rx="26"',
      );
    }),
  );
  return (
    rect(0, 0, width, height, '#120a1c') +
    `<ellipse cx="${width / 2}" cy="${height * 0.36}" rx="${width * 0.62}" ry="${height * 0.52}" fill="url(#glow)"/>` +
    rect(x, y, w, h, 'url(#sky)', 'rx="10"') +
    circle(width * 0.62, y + h * 0.42, h * 0.14, colours.light) +
    path(
      `M${x} ${y + h} V${y + h * 0.8} L${x + w * 0.24} ${y + h * 0.48} L${x + w * 0.44} ${y + h * 0.78} L${x + w * 0.66} ${y + h * 0.56} L${x + w} ${y + h * 0.86} V${y + h}Z`,
      colours.layers[2],
    ) +
    seats
  );
};

export const waves: Scene = (canvas) => {
  const { width, height, colours, random } = canvas;
  const bars = times(31, (index) => {
    // The sine makes humps about 7.5 bars long, and the random factor roughens them. Bars stay
    // between 6% and 56% of the height, so the first one, with a sine of 0, is still visible.
    const size = height * (0.06 + 0.5 * Math.abs(Math.sin(index * 0.42)) * between(random, 0.5, 1));
    const x = (width * (index + 0.5)) / 31;
    return rect(
      x - width / 90,
      height / 2 - size / 2,
      width / 45,
      size,
      index % 5 === 2 ? colours.accent : colours.light,
      `rx="${width / 90}"`,
    );
  });
  return circle(width / 2, height / 2, height * 0.7, 'url(#glow)') + bars;
};
