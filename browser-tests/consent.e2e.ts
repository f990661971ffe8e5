import { expect } from '@playwright/test';
import { test } from './fixtures';
import { pressWhenVisible } from './pressing';
import { callsTo, consentAlert, onboardingCloseButton, tab } from './steps';

for (const [answer, isRecorded] of [
  ['Accept All', true],
  ['Reject Non-Essential', false],
] as const) {
  test(`"${answer}" is reported, and still applies after a reload, without a second question`, async ({ page }) => {
    await page.goto('/');
    await expect(consentAlert(page)).toHaveAccessibleDescription(/May we use your data/);
    await consentAlert(page).getByRole('button', { name: answer }).click();
    if (test.info().project.name === 'Nobix') {
      await pressWhenVisible(onboardingCloseButton(page));
      await expect(onboardingCloseButton(page)).toHaveCount(0);
    }
    await expect
      .poll(() => callsTo(page, 'analytics', 'logEvent'))
      .toContainEqual(['cookie_banner', { cookie_banner_engagement: answer }]);
    expect(await callsTo(page, 'sessionReplay', isRecorded ? 'resume' : 'stop')).toHaveLength(1);

    await page.reload();
    await expect.poll(() => callsTo(page, 'consent', 'start')).toHaveLength(1);
    await tab(page, 'bag').click();
    await expect.poll(() => callsTo(page, 'analytics', 'logScreenView')).toHaveLength(1);
    await expect.poll(() => callsTo(page, 'sessionReplay', 'namePage')).toEqual(isRecorded ? [['BAG_SCREEN']] : []);
    await expect
      .poll(() => callsTo(page, 'attribution', 'setConsent'))
      .toEqual([[{ eea: false, adPersonalization: isRecorded, adUserData: isRecorded }]]);
    await expect(consentAlert(page)).toHaveCount(0);
  });
}
