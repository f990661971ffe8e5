// Runs before anything is drawn, and stands in a file of its own because the page's policy allows no inline script.

// The build puts the brand's name and colour into the head; its mark is named after it.
{
  const { style } = document.documentElement;
  style.setProperty('--brand', document.querySelector('meta[name=theme-color]').content);
  style.setProperty('--mark', `url(/launcher/${document.title.toLowerCase().replace(/\W/g, '')}-mark.png)`);
}

// React Native takes the window's width from here, and the app must lay itself out for its column.
Object.defineProperty(visualViewport, 'width', {
  get: () => Math.min(document.documentElement.clientWidth, 480) / visualViewport.scale,
});

// Zod, which loads with the first form, would otherwise try whether the policy lets it compile code. This is the
// record behind its `config`.
globalThis.__zod_globalConfig = { jitless: true };
