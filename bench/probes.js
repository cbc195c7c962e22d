// Measurement helpers, injected into the page before its own scripts run.

/** A picture counts once it has loaded, or while a cached preview is shown in its place. */
const areLoaded = (count, selector, within = document) => {
  const images = [...within.querySelectorAll(selector)].slice(0, count);
  const isShown = (image) =>
    image.complete || image.parentElement.style.getPropertyValue('--preview');
  return images.length === count && images.every(isShown);
};

/** Resolves with the time at which each of the named conditions was first met on the screen. */
function watchFor(things) {
  const seen = {};
  return new Promise((resolve) => {
    const look = () => {
      const found = Object.keys(things).filter((name) => !seen[name] && things[name]());
      // What is in the DOM now is painted with the next frame.
      const note = () => {
        for (const name of found) seen[name] ??= performance.now();
        if (Object.keys(things).every((name) => seen[name])) resolve(seen);
      };
      // A task of this priority runs right after the frame, before other queued tasks.
      const noteNext = () => scheduler.postTask(note, { priority: 'user-blocking' });
      if (found.length > 0) requestAnimationFrame(noteNext);
    };
    document.addEventListener('load', look, true);
    new MutationObserver(look).observe(document, {
      childList: true,
      characterData: true,
      attributeFilter: ['style'],
      subtree: true,
    });
  });
}

const kinds = { js: 'script', css: 'styles', woff2: 'font', svg: 'pictures', webp: 'pictures' };

/** Measures when the first screen was complete, and what has loaded once it also responds to taps. */
window.watchStart = async () => {
  let blocked = 0;
  new PerformanceObserver((tasks) => {
    for (const { duration } of tasks.getEntries()) blocked += duration - 50;
  }).observe({ type: 'longtask', buffered: true });
  const { tiles, content } = await watchFor({
    tiles: () => areLoaded(9, 'li img'),
    content: () => areLoaded(9, 'li img') && areLoaded(1, 'main img[src*="/media/"]'),
  });
  // The first slide doesn't wait for the start script.
  const firstPaint = () => performance.getEntriesByName('first-contentful-paint')[0];
  while (document.readyState !== 'complete' || !firstPaint())
    await new Promise(requestAnimationFrame);
  const [page] = performance.getEntriesByType('navigation');
  const weight = { script: 0, styles: page.encodedBodySize / 1000, font: 0, pictures: 0 };
  for (const { name, encodedBodySize } of performance.getEntriesByType('resource')) {
    const kind = kinds[name.split('.').at(-1)];
    if (kind in weight) weight[kind] += encodedBodySize / 1000;
  }
  return {
    'first paint, ms': firstPaint().startTime,
    'tiles, ms': tiles,
    'content, ms': content,
    'all loaded, ms': page.domComplete,
    'blocked, ms': blocked,
    'script, kB': weight.script,
    'HTML and styles, kB': weight.styles,
    'font, kB': weight.font,
    'pictures, kB': weight.pictures,
  };
};

/** Ignores hidden matches: those in covered pages, and in pages that aren't open yet. */
const findShown = (selector) =>
  [...document.querySelectorAll(selector)].find((element) => element.offsetHeight > 0);

/** Waits for an element, and returns the point at which to tap it. */
window.findTarget = async (selector) => {
  while (!findShown(selector)) await new Promise(requestAnimationFrame);
  const { x, y, width, height } = findShown(selector).getBoundingClientRect();
  return { x: x + width / 2, y: y + height / 2 };
};

const timeOfNext = (type) =>
  new Promise((resolve) => {
    addEventListener(type, ({ timeStamp }) => resolve(timeStamp), { capture: true, once: true });
  });

/** The top page's element, without forcing a layout. */
const opened = (selector) =>
  document.querySelector(`body > ${selector}, #app > :not([style*=none]) ${selector}`);

/** Measures the time from the next tap to the first frame with the opened item's head, and text. */
window.watchTap = async ({ item, title, text }) => {
  const tapped = timeOfNext('click');
  const seen = await watchFor({
    head: () => opened(item)?.querySelector(title) && areLoaded(1, 'img', opened(item)),
    text: () => opened(item)?.querySelector(text),
  });
  const start = await tapped;
  return { 'title and picture, ms': seen.head - start, 'text, ms': seen.text - start };
};

/** Measures the time from the arrival of the next tap's reply until its text is shown. */
window.watchReply = async ({ item, text }) => {
  const tapped = timeOfNext('click');
  const seen = await watchFor({ text: () => opened(item)?.querySelector(text) });
  const start = await tapped;
  const reply = performance
    .getEntriesByType('resource')
    .find(({ initiatorType, startTime }) => initiatorType === 'fetch' && startTime > start);
  return { 'text, ms': seen.text - reply.responseEnd };
};

/**
 * Measures the time from the next touch until the title's page has almost finished animating in.
 */
window.watchArrival = async ({ item, title }) => {
  const start = await timeOfNext('pointerdown');
  const hasArrived = () => {
    const page = opened(item)?.querySelector(title)?.closest('#app > *, body > article');
    return page && getComputedStyle(page).opacity >= 0.9;
  };
  do await new Promise(requestAnimationFrame);
  while (!hasArrived());
  await scheduler.postTask(() => {}, { priority: 'user-blocking' });
  return { 'title in view, ms': performance.now() - start };
};

/** Measures the time from the next tap to the first frame with a different total. */
window.watchTotal = async ({ text }) => {
  const tapped = timeOfNext('click');
  const before = findShown(text).textContent;
  const seen = await watchFor({ total: () => opened(text).textContent !== before });
  return { 'new total, ms': seen.total - (await tapped) };
};

/** Measures the longest task in the two seconds after the next touch; 0 if none exceeds 50 ms. */
window.watchTasks = async () => {
  const durations = [0];
  new PerformanceObserver((tasks) => {
    durations.push(...tasks.getEntries().map(({ duration }) => duration));
  }).observe({ type: 'longtask' });
  await timeOfNext('pointerdown');
  await new Promise((resolve) => setTimeout(resolve, 2000));
  return { 'longest task, ms': Math.max(...durations) };
};

/** Starts recording frames longer than 20 ms; `lateFrames` returns the totals. */
window.watchFrames = () => {
  const late = [];
  let last = performance.now();
  const look = (now) => {
    if (now - last > 20) late.push(now - last - 1000 / 60);
    last = now;
    requestAnimationFrame(look);
  };
  requestAnimationFrame(look);
  window.lateFrames = () => ({
    'late frames': late.length,
    'lost in late frames, ms': late.reduce((sum, lost) => sum + lost, 0),
  });
};
