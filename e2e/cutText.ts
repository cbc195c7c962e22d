import type { Page } from 'playwright-core';

/**
 * Describes every text on the screen that is cut through its letters or runs out of its box.
 * A text that ends in an ellipsis is fine.
 */
export async function cutText(page: Page): Promise<string[]> {
  return [...new Set(await page.evaluate(findCutText))];
}

/** Runs in the page, so it can't use anything outside itself. */
function findCutText(): string[] {
  interface Line {
    element: Element;
    left: number;
    right: number;
    top: number;
    bottom: number;
  }
  const tolerance = 2;
  const clips = ({ overflowY }: CSSStyleDeclaration) => /hidden|clip/.test(overflowY);
  const scrolls = ({ overflow }: CSSStyleDeclaration) => /auto|scroll/.test(overflow);

  /** The lines of a text, without the empty space above and below their letters. */
  const linesOf = (node: Text): Line[] => {
    const element = node.parentElement as Element;
    const letters = Number.parseFloat(getComputedStyle(element).fontSize) * 0.9;
    const range = document.createRange();
    range.selectNodeContents(node);
    return [...range.getClientRects()].map(({ left, right, top, bottom }) => {
      const spare = (bottom - top - letters) / 2;
      return { element, left, right, top: top + spare, bottom: bottom - spare };
    });
  };

  const faultOf = (line: Line): string | undefined => {
    for (let box: Element | null = line.element; box; box = box.parentElement) {
      const style = getComputedStyle(box);
      if (scrolls(style) || style.position === 'fixed') return;
      const isPainted = style.backgroundColor !== 'rgba(0, 0, 0, 0)' && style.display !== 'inline';
      if (!clips(style) && !isPainted) continue;
      const { left, right, top, bottom, width } = box.getBoundingClientRect();
      // A label for screen readers, or a line after an ellipsis, which is laid out below its box.
      const isCutOff = style.webkitLineClamp !== 'none' && line.top >= bottom - tolerance;
      if (width <= 1 || isCutOff) return;
      if (line.top < top - tolerance || line.bottom > bottom + tolerance) return 'is cut';
      const isWide = line.left < left - tolerance || line.right > right + tolerance;
      if (isWide) return style.textOverflow === 'ellipsis' ? undefined : 'is too wide';
    }
  };

  const faults: string[] = [];
  const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  while (texts.nextNode()) {
    const node = texts.currentNode as Text;
    const isShown = node.parentElement?.checkVisibility({ visibilityProperty: true });
    const fault = isShown && node.data.trim() && linesOf(node).map(faultOf).find(Boolean);
    if (fault) faults.push(`"${node.data.trim().slice(0, 40)}" ${fault}`);
  }
  return faults;
}
