import { testInOtherBrowsers } from './fixtures';

testInOtherBrowsers('the first press opens the sign-in page', async ({ visitor, appUrl }, { project }) => {
  await visitor.open(appUrl);
  await visitor.press('button', /^Accept All$/);
  if (project.name === 'Nobix') await visitor.press('[data-testid="HomeOnboarding - Close Button"]');
  await visitor.press('button', /^More options/);

  const pressSignIn = () => visitor.press('[data-testid="Sign In CTA"] *', /^Sign in$/);
  // Don't sign in, because WebKit's test browser often crashes when the app closes the sign-in window.
  await visitor.inNewWindow(pressSignIn, () => visitor.see('input', /^Password/));
});
