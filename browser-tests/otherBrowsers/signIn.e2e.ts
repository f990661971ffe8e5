import { testInOtherBrowsers } from './fixtures';

testInOtherBrowsers('the first press opens the sign-in page', async ({ visitor, appUrl }, { project }) => {
  await visitor.open(appUrl);
  await visitor.press('button', /^Accept All$/);
  if (project.name === 'Nobix') await visitor.press('[data-testid="HomeOnboarding - Close Button"]');
  await visitor.press('button', /^More options/);

  const pressSignIn = () => visitor.press('[data-testid="Sign In CTA"] *', /^Sign in$/);
  // After a sign-in, the app closes this window, which often crashes WebKit's test browser.
  await visitor.inNewWindow(pressSignIn, () => visitor.see('input', /^Password/));
});
