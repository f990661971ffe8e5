import type { Page } from '@playwright/test';

/** Puts each text into a `font` element, as a browser's translation does. The texts stay the same. */
export const translate = (page: Page) =>
  page.evaluate(() => {
    function replaceTexts() {
      const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
      const found: Node[] = [];
      while (texts.nextNode()) found.push(texts.currentNode);
      for (const text of found) {
        if (!text.nodeValue?.trim() || text.parentElement?.closest('font, script, style, noscript')) continue;
        const translation = document.createElement('font');
        translation.textContent = text.nodeValue;
        text.parentNode?.replaceChild(translation, text);
      }
    }
    replaceTexts();
    new MutationObserver(replaceTexts).observe(document.body, { childList: true, characterData: true, subtree: true });
  });
