/**
 * Runs in an empty page. If two pictures (PNG, Base64) differ, it returns one that shows both and,
 * in bright colours on black, their differences.
 */
export async function compare(pictures: string[]): Promise<string | undefined> {
  const bitmaps = pictures.map(async (data) =>
    createImageBitmap(await (await fetch(`data:image/png;base64,${data}`)).blob()),
  );
  const [old, now] = (await Promise.all(bitmaps)) as [ImageBitmap, ImageBitmap];
  const { width, height } = now;
  const [second, third] = [width + 10, (width + 10) * 2];
  const canvas = Object.assign(document.createElement('canvas'), { width: third + width, height });
  const pen = canvas.getContext('2d') as CanvasRenderingContext2D;
  pen.drawImage(old, 0, 0);
  pen.drawImage(now, second, 0);
  pen.drawImage(old, third, 0);
  pen.globalCompositeOperation = 'difference';
  pen.drawImage(now, third, 0);
  const { data } = pen.getImageData(third, 0, width, height);
  const difference = data.reduce((sum, value, index) => sum + (index % 4 < 3 ? value : 0), 0);
  // Rounded corners may differ by a trace from run to run. A single changed letter exceeds this.
  if (difference < 3000) return undefined;
  // Makes every difference visible, however small.
  pen.globalCompositeOperation = 'color-dodge';
  pen.fillStyle = 'white';
  pen.fillRect(third, 0, width, height);
  return canvas.toDataURL('image/png').split(',')[1];
}
