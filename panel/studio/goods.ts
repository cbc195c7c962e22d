/*
 * Draws shop articles as SVG and arranges them into scenes. An article is a function from a
 * `Paint` to markup around the origin; `placed` scales it, moves it and puts a shadow beneath.
 * `packShot` shows one article on a wall in its paint's own colours, while `shelf` shows a row on
 * the canvas's palette. The blur and the glow are referred to by id, so the scenes must be wrapped
 * by `picture`. Nothing is random: equal arguments give equal pictures.
 */
import { circle, group, line, path, rect, type Scene, times } from './canvas.ts';

/** The colours of one article, and of the wall behind it. */
interface Paint {
  body: string;
  dark: string;
  /**
   * Used with `halo` by `packShot`; `shelf` takes its background from the palette instead.
   */
  wall: string;
  halo: string;
}

/**
 * `shelf` picks a paint by its index here, so a new order would recolour existing shelves.
 */
export const paints: Paint[] = [
  { body: '#6d4aa8', dark: '#503384', wall: '#e9e1f7', halo: '#f6f1fd' },
  { body: '#1fa6a0', dark: '#137c7a', wall: '#d9f1ee', halo: '#effaf8' },
  { body: '#ee6c5d', dark: '#c84e45', wall: '#fde5da', halo: '#fff4ee' },
  { body: '#33384a', dark: '#1e2130', wall: '#f7ebcf', halo: '#fdf7e6' },
];

const cream = '#fff6e3';
const amber = '#ffc665';
const ink = '#191a24';
/**
 * Makes the extra attribute that `rect` accepts for rounded corners.
 */
const round = (radius: number) => `rx="${radius}"`;
const shine = (d: string) => line(d, '#fff', 9, 'opacity=".22"');

/** The print on every article: a sun over a sound wave. */
const emblem = (x: number, y: number, scale: number): string =>
  group(
    `translate(${x} ${y}) scale(${scale})`,
    path('M-52 0 A52 52 0 0 1 52 0Z', amber) +
      times(7, (index) => {
        // Seven bars stand 15 apart from x = -45 to 45, with the longest, 52, in the middle. The
        // fallback only satisfies the type checker.
        const length = [8, 22, 38, 52, 32, 20, 8][index] ?? 0;
        return line(`M${index * 15 - 45} 14 v${length}`, cream, 8);
      }),
  );

/** Each article is drawn around the origin, within a radius of about 220. */
export const articles = {
  // The emblem comes last so that it lies on top of the cloth; the lines before it mark the seams
  // and the hem.
  shirt: ({ body, dark }) =>
    path(
      'M-62 -196 Q0 -160 62 -196 L140 -166 L222 -52 L160 -12 L122 -62 V204 Q0 220 -122 204 V-62 L-160 -12 L-222 -52 L-140 -166Z',
      body,
    ) +
    path('M-62 -196 Q0 -176 62 -196 Q52 -132 0 -132 Q-52 -132 -62 -196Z', dark) +
    line('M-122 -62 L-128 -120 M122 -62 L128 -120 M-118 186 Q0 200 118 186', dark, 4) +
    emblem(0, -30, 1.1),
  // The dark hood is laid over the body and its opening over the hood, so the order of the first
  // three paths matters.
  hoodie: ({ body, dark }) =>
    path(
      'M-70 -150 H70 Q150 -136 170 -70 L214 160 L160 174 L122 0 V208 H-122 V0 L-160 174 L-214 160 L-170 -70 Q-150 -136 -70 -150Z',
      body,
    ) +
    path('M-88 -140 Q-84 -226 0 -226 Q84 -226 88 -140 Q50 -92 0 -88 Q-50 -92 -88 -140Z', dark) +
    path('M-50 -160 Q0 -212 50 -160 Q24 -116 0 -106 Q-24 -116 -50 -160Z', ink, 'opacity=".45"') +
    line('M-22 -96 v46 M22 -96 v38', cream, 5) +
    path('M-58 96 H58 L88 168 H-88Z', dark, 'opacity=".6"') +
    rect(-122, 186, 244, 26, dark, round(6)) +
    emblem(0, 18, 0.85),
  cap: ({ body, dark }) =>
    circle(0, -138, 15, dark) +
    path('M-172 76 Q-184 -132 0 -136 Q184 -132 172 76 Q0 30 -172 76Z', body) +
    line('M-10 -134 Q-112 -90 -116 58 M10 -134 Q112 -90 116 58', dark, 4) +
    path('M-172 70 Q0 20 172 70 Q214 130 196 190 Q0 112 -196 190 Q-214 130 -172 70Z', dark) +
    emblem(0, -40, 0.9),
  // The handle comes first: its ends at y = -60 are then hidden by the bag, which begins at -76.
  tote: ({ body, dark }) =>
    line('M-72 -60 C-84 -262 84 -262 72 -60', dark, 18) +
    path('M-150 -76 H150 L166 196 Q166 210 150 210 H-150 Q-166 210 -166 196Z', body) +
    rect(-150, -76, 300, 24, dark, 'opacity=".5"') +
    emblem(0, 62, 1.4),
  // The handle is drawn first so that the body covers its ends. The body spans x from -164 to 116,
  // so the rim, the drink and the emblem are centred on -24 and not on 0.
  mug: ({ body, dark }) =>
    line('M100 -70 C236 -90 236 130 100 110', dark, 38) +
    path('M-164 -140 H116 V150 Q116 206 56 206 H-104 Q-164 206 -164 150Z', body) +
    `<ellipse cx="-24" cy="-140" rx="140" ry="30" fill="${cream}"/>` +
    '<ellipse cx="-24" cy="-135" rx="122" ry="20" fill="#6b3f2a"/>' +
    shine('M-138 -80 V140') +
    emblem(-24, 32, 1.25),
  // One ear cup is drawn twice, the second time with a horizontal scale of -1, which mirrors it to
  // the left side.
  headphones: ({ body, dark }) =>
    line('M-160 50 C-190 -270 190 -270 160 50', dark, 22) +
    line('M-116 -132 C-60 -208 60 -208 116 -132', body, 42) +
    times(2, (side) =>
      group(
        `scale(${side ? -1 : 1} 1) rotate(6 130 100)`,
        rect(76, 4, 62, 200, ink, round(30)) +
          rect(116, 20, 84, 168, body, round(42)) +
          line('M172 74 v60', amber, 8),
      ),
    ),
  // A pair holds the centre's y and the radius of one cone. Its four circles shrink towards the
  // middle, so the largest must be painted first.
  speaker: ({ body, dark }) =>
    rect(-136, -206, 272, 414, body, round(44)) +
    shine('M-112 -150 V150') +
    [
      [-112, 50],
      [72, 98],
    ]
      .map(
        ([y = 0, radius = 0]) =>
          circle(0, y, radius, dark) +
          circle(0, y, radius * 0.84, ink) +
          circle(0, y, radius * 0.58, '#34364a') +
          circle(0, y, radius * 0.26, amber),
      )
      .join(''),
  // The sleeve comes after the record and hides its left half. The grooves are arcs with a radius
  // of 1, which SVG enlarges to reach their end point: ring 0 spans 296 and becomes a half circle
  // of radius 148 around y = 34. Ring 3 spans 164, for a radius of 82 around the same centre.
  vinyl: ({ body, dark }) =>
    circle(92, 34, 164, ink) +
    times(4, (ring) =>
      line(`M92 ${ring * 22 - 114} a1 1 0 0 1 0 ${296 - ring * 44}`, '#3b3d50', 3),
    ) +
    circle(92, 34, 56, amber) +
    rect(-250, -140, 346, 346, body, round(8)) +
    path('M-250 140 Q-160 80 -80 136 T96 120 V206 H-250Z', dark) +
    emblem(-77, 0, 1.6),
  // Layers from back to front: the frame, a paper margin 24 wide, then the print, whose hills end
  // at the same lower edge, y = 132.
  poster: ({ body, dark }) =>
    rect(-158, -216, 316, 424, '#c79a68', round(6)) +
    rect(-144, -202, 288, 396, cream) +
    rect(-120, -178, 240, 310, body) +
    circle(34, -84, 48, amber) +
    path('M-120 60 L-44 -58 L16 30 L56 -12 L120 70 V132 H-120Z', dark) +
    path('M-120 100 Q-40 56 20 96 T120 92 V132 H-120Z', ink, 'opacity=".55"') +
    line('M-60 162 H60', dark, 8),
  // The pages and the bookmark come before the cover, so they show just where they stick out: the
  // pages by 12 at the right, the bookmark at the bottom.
  notebook: ({ body, dark }) =>
    rect(-136, -194, 290, 396, cream, round(20)) +
    path('M-70 190 h30 v44 l-15 -14 l-15 14Z', amber) +
    rect(-150, -206, 292, 400, body, round(20)) +
    rect(-150, -206, 34, 400, dark, round(12)) +
    rect(96, -206, 16, 400, ink, 'opacity=".6"') +
    emblem(-10, -30, 1.15),
} satisfies Record<string, (paint: Paint) => string>;

/**
 * `satisfies` keeps the exact keys of `articles`, so this is a union of their names and a misspelt
 * article does not compile.
 */
type Article = keyof typeof articles;

/**
 * The shadow comes before the article and lies at y = 222, about where the drawings end. It is
 * inside the group, so it scales with the article.
 */
const placed = (article: Article, paint: Paint, x: number, y: number, scale: number) =>
  group(
    `translate(${x} ${y}) scale(${scale})`,
    `<ellipse cy="222" rx="190" ry="14" fill="${ink}" opacity=".3" filter="url(#soft)"/>` +
      articles[article](paint),
  );

/** One article in front of a plain wall. */
export const packShot =
  (article: Article, paint: Paint): Scene =>
  ({ width, height }) =>
    rect(0, 0, width, height, paint.wall) +
    circle(width / 2, height / 2, height * 0.44, paint.halo) +
    placed(article, paint, width / 2, height / 2 - 4, height / 640);

/** Three articles side by side under the palette's sky, with room for a caption below. */
export const shelf =
  (...row: [Article, paint: number][]): Scene =>
  ({ width, height, colours }) =>
    circle(width / 2, height * 0.35, height * 0.9, 'url(#glow)') +
    rect(0, height * 0.52, width, height, colours.layers[2]) +
    row
      .map(([article, paint], index) => {
        // The middle article is larger than its neighbours.
        const scale = index === 1 ? 0.8 : 0.6;
        // Centres are at 22%, 50% and 78% of the width. Subtracting 215 * scale lines up the lower
        // edges: at a height of 800 the middle one is centred at 268 and the others at 311, and
        // both reach down to 440.
        const [x, y] = [width * (0.22 + index * 0.28), height * 0.55 - 215 * scale];
        // The cast tells the compiler that the index exists, so callers must pass one within
        // `paints`, 0 to 3.
        return placed(article, paints[paint] as Paint, x, y, scale);
      })
      .join('');
