// Runs in the page that is measured, before its own scripts.

/** When the eyes saw what they waited for, in milliseconds from the start. */
const seen = {};
/** Milliseconds in which a tap would have had to wait. */
let blocked = 0;

new PerformanceObserver((tasks) => {
  for (const { duration } of tasks.getEntries()) blocked += duration - 50;
}).observe({ type: 'longtask', buffered: true });

const areLoaded = (count, selector) => {
  const images = [...document.querySelectorAll(selector)].slice(0, count);
  return images.length === count && images.every(({ complete }) => complete);
};

/** What is loaded now is on the screen with the next frame. */
const look = () => {
  const tiles = areLoaded(9, 'li img');
  const found = { tiles, content: tiles && areLoaded(1, 'main img[src*="/media/"]') };
  const note = () => {
    for (const name in found) if (found[name]) seen[name] ??= performance.now();
  };
  requestAnimationFrame(() => setTimeout(note));
};
document.addEventListener('load', look, true);

const kinds = { js: 'script', woff2: 'font', svg: 'pictures', webp: 'pictures' };

/** When what stood, and how much had come until then; nothing before the first screen stands. */
window.startFigures = () => {
  if (!seen.content) return undefined;
  const weight = { script: 0, font: 0, pictures: 0, other: 0 };
  for (const { name, responseEnd, encodedBodySize } of performance.getEntries())
    if (responseEnd <= seen.content)
      weight[kinds[name.split('.').at(-1)] ?? 'other'] += encodedBodySize / 1000;
  const [paint] = performance.getEntriesByName('first-contentful-paint');
  return {
    'first paint, ms': paint.startTime,
    'first tiles, ms': seen.tiles,
    'content, ms': seen.content,
    'blocked, ms': blocked,
    ...Object.fromEntries(Object.entries(weight).map(([kind, size]) => [`${kind}, kB`, size])),
  };
};
