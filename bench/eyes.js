// Runs in the page that is measured, before its own scripts.

/** A picture stands where it is loaded, or where one that was at hand takes its place. */
const areLoaded = (count, selector, within = document) => {
  const images = [...within.querySelectorAll(selector)].slice(0, count);
  const stands = (image) =>
    image.complete || image.parentElement.style.getPropertyValue('--meanwhile');
  return images.length === count && images.every(stands);
};

/** Notes when the named things were on the screen, from the first to the last of them. */
function watchFor(things) {
  const seen = {};
  return new Promise((resolve) => {
    const look = () => {
      const found = Object.keys(things).filter((name) => !seen[name] && things[name]());
      // What is there now is on the screen with the next frame.
      const note = () => {
        for (const name of found) seen[name] ??= performance.now();
        if (Object.keys(things).every((name) => seen[name])) resolve(seen);
      };
      // A task of this priority comes right after the frame, before whatever else waits.
      const noteNext = () => scheduler.postTask(note, { priority: 'user-blocking' });
      if (found.length > 0) requestAnimationFrame(noteNext);
    };
    document.addEventListener('load', look, true);
    new MutationObserver(look).observe(document, {
      childList: true,
      attributeFilter: ['style'],
      subtree: true,
    });
  });
}

const kinds = { js: 'script', css: 'styles', woff2: 'font', svg: 'pictures', webp: 'pictures' };

/** When a first screen stood, and how much had come until then. */
window.watchStart = async () => {
  let blocked = 0;
  new PerformanceObserver((tasks) => {
    for (const { duration } of tasks.getEntries()) blocked += duration - 50;
  }).observe({ type: 'longtask', buffered: true });
  const { tiles, content } = await watchFor({
    tiles: () => areLoaded(9, 'li img'),
    content: () => areLoaded(9, 'li img') && areLoaded(1, 'main img[src*="/media/"]'),
  });
  const [page] = performance.getEntriesByType('navigation');
  const weight = { script: 0, styles: page.encodedBodySize / 1000, font: 0, pictures: 0 };
  for (const { name, encodedBodySize } of performance.getEntriesByType('resource')) {
    const kind = kinds[name.split('.').at(-1)];
    if (kind in weight) weight[kind] += encodedBodySize / 1000;
  }
  const [paint] = performance.getEntriesByName('first-contentful-paint');
  return {
    'first paint, ms': paint.startTime,
    'tiles, ms': tiles,
    'content, ms': content,
    'blocked, ms': blocked,
    'script, kB': weight.script,
    'HTML and styles, kB': weight.styles,
    'font, kB': weight.font,
    'pictures, kB': weight.pictures,
  };
};

/** Waits for a list of posts, and tells how far down the screen the first one is. */
window.findFirstPost = async () => {
  const first = () => [...document.querySelectorAll('li')].find((row) => row.offsetHeight > 0);
  while (!first()) await new Promise(requestAnimationFrame);
  const { top, height } = first().getBoundingClientRect();
  return top + height / 2;
};

/** How long after the next tap a post stood there. */
window.watchTap = async () => {
  const tapped = new Promise((resolve) => {
    addEventListener('click', ({ timeStamp }) => resolve(timeStamp), { capture: true, once: true });
  });
  // Posts that are hidden don't count: lower in the stack, or not opened yet.
  const post = () => document.querySelector('body > article, #app > :not([style*=none]) article');
  const { head, text } = await watchFor({
    head: () => post()?.querySelector('h1') && areLoaded(1, 'img', post()),
    text: () => post()?.querySelector('p'),
  });
  return { 'title and picture, ms': head - (await tapped), 'text, ms': text - (await tapped) };
};

/** Collects the frames that take over 20 ms, until they are asked for. */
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
