const FADE_MS = 200;

/** The element "splash" in mobile/public/index.html. */
export const splash = {
  hold: async (): Promise<unknown> => undefined,
  async hide({ fade = true } = {}): Promise<void> {
    const element = document.getElementById('splash');
    if (!element) return;
    element.style.pointerEvents = 'none';
    if (fade) await element.animate({ opacity: 0 }, FADE_MS).finished;
    element.remove();
  },
};
