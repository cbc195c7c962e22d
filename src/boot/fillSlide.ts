import type { NetworkSlideShowResModel } from '@/core/api/panelSlideshow';

/** Returns the slideshow's markup with the first slide's picture and texts, and a dot per slide. */
export function fillSlide(markup: string, slides: NetworkSlideShowResModel[]): DocumentFragment {
  const [slide, ...others] = slides as [NetworkSlideShowResModel];
  // Inert, so that the browser doesn't load the picture that the markup names.
  const { content } = Object.assign(document.createElement('template'), { innerHTML: markup });
  const picture = content.querySelector('img') as HTMLImageElement;
  const box = picture.parentElement as HTMLElement;
  const caption = box.nextElementSibling as HTMLElement;
  picture.src = slide.image;
  box.dataset.shown = 'true';
  for (const field of ['title', 'subtitle', 'button_text'] as const) {
    const text = [...caption.querySelectorAll('*')].findLast((part) => part.textContent === field);
    if (slide[field]) text?.replaceChildren(slide[field]);
    else text?.remove();
  }
  if (!caption.textContent) caption.remove();
  const dot = content.querySelector('i:empty:last-child');
  dot?.replaceWith(...others.map(() => dot.cloneNode()));
  return content;
}
