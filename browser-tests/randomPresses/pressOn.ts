import type { ElementHandle, Page } from '@playwright/test';

/**
 * Presses where the control is, unless something else has come to lie there. Playwright's own click would leave the page
 * deaf when it is given up halfway.
 */
export async function pressOn(page: Page, control: ElementHandle | null): Promise<boolean> {
  const isInSight = await control?.evaluate((node) => {
    const element = node as HTMLElement;
    const hit = () => {
      const { left, top, width, height } = element.getBoundingClientRect();
      return element.contains(document.elementFromPoint(left + width / 2, top + height / 2));
    };
    if (!hit()) element.scrollIntoView({ block: 'center', behavior: 'instant' });
    return hit();
  });
  const box = isInSight && (await control?.boundingBox());
  if (box) await page.mouse.click(box.x + box.width / 2, box.y + box.height / 2);
  return !!box;
}
