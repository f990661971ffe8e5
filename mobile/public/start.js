// Prepares the page before the first paint. This file exists because the page's content security policy forbids inline
// scripts.

// Set the colour and the logo of the splash screen. The build adds the brand's name and colour to the page's head, and
// the logo's file is named after the brand.
{
  const { style } = document.documentElement;
  style.setProperty('--brand', document.querySelector('meta[name=theme-color]').content);
  style.setProperty('--mark', `url(/launcher/${document.title.toLowerCase().replace(/\W/g, '')}-mark.png)`);
}

// React Native for Web reads the window's width from `visualViewport`. Return the app's width, because the app may be
// narrower than the window.
Object.defineProperty(visualViewport, 'width', {
  get: () => Math.min(document.documentElement.clientWidth, 480) / visualViewport.scale,
});

// Don't let Zod compile code. Otherwise, when the first form loads, Zod tries whether the content security policy
// allows that, and the browser reports a violation. `z.config()` changes this same object.
globalThis.__zod_globalConfig = { jitless: true };
