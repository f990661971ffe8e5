/*
 * Turns a member's tier, spend and next tier into flags and texts for display, and words the link
 * to the benefits. `getTierProgress` first settles the spend, the goal and the year of expiry, and
 * derives from them whether an elite member still has to requalify. That one decision then steers
 * the message, the year in the elite header and the requalification text. Nothing is stored: the
 * caller passes in the templates and the current year.
 */
import { ETierCodes, inZone, type TierInformation } from '@corvane/core';
import { roundPriceToString, roundToCents } from '@corvane/format';
import { t } from '../../locales/t';
import { replacePlaceholders } from '../texts/replacePlaceholders';

/** The content system's texts, with placeholders such as `{tierName}`. */
export type TierTemplates = {
  APP_STATUS_INFO?: string;
  APP_TIER_MEMBER_STRING?: string;
  /**
   * Shown as it is, so a placeholder in this text would stay unfilled.
   */
  APP_TIER_PROGRESS_TOP_TIER_TEXT?: string;
  APP_TIER_STATUS_PROGRESS?: string;
  APP_TIER_TORCHING_STRING_YEAR?: string;
};

/**
 * Rounding comes before the whole-number test, so 249.999 gives "250", while 2.345 gives "2.35".
 */
function roundPriceToIntOrFloatString(amount: number): string {
  const rounded = roundToCents(amount);
  return Number.isInteger(rounded) ? String(rounded) : roundPriceToString(rounded);
}

/** `thisYear` is the current year in UTC. */
export function getTierProgress({ tierStatus, nextTier }: TierInformation, templates: TierTemplates, thisYear: number) {
  const isElite = tierStatus?.code === ETierCodes.ELITE;
  const tierName = tierStatus?.name ?? '';
  const progressSpend = tierStatus?.progressSpend ?? 0;
  // The next tier's goal has priority, and without one the threshold of the current tier is used.
  // 0 means that there is no goal.
  const thresholdSpend = nextTier?.thresholdSpend ?? tierStatus?.thresholdSpend ?? 0;

  const expiry = inZone(tierStatus?.expirationDate ?? '', 'UTC');
  // Year 0 doesn't match the current year, so an elite status without a valid end date isn't
  // treated as ending, and its bonus counts as unlocked.
  const expirationYear = expiry.isValid ? expiry.year : 0;
  // If an elite status ends this year, show the progress towards keeping it ("$300 / $500").
  const shouldShowRemainingSpend = isElite && expirationYear === thisYear && progressSpend < thresholdSpend;
  const isBonusUnlocked = isElite && !shouldShowRemainingSpend;

  // The base and elite headers are both filled whatever `isElite` says, so the caller has to
  // choose between them.
  return {
    isElite,
    hasTier: !!tierName,
    /** If false, the tier banner hides the progress bar, because the member has no spending goal. */
    hasProgress: isBonusUnlocked || thresholdSpend > 0,
    isBonusUnlocked,
    shouldShowRemainingSpend,
    progressSpend,
    thresholdSpend,
    baseHeader: replacePlaceholders(templates.APP_TIER_MEMBER_STRING, { tierName }),
    eliteHeader: replacePlaceholders(templates.APP_TIER_TORCHING_STRING_YEAR, {
      tierName,
      year: shouldShowRemainingSpend ? expirationYear : '',
    }),
    message: isBonusUnlocked
      ? templates.APP_TIER_PROGRESS_TOP_TIER_TEXT
      : t('torchingRewards.progress', {
          step: roundPriceToIntOrFloatString(progressSpend),
          steps: roundPriceToIntOrFloatString(thresholdSpend),
        }),
    baseStatusInfo:
      nextTier && thresholdSpend > 0
        ? replacePlaceholders(templates.APP_STATUS_INFO, {
            amount: roundPriceToIntOrFloatString(Math.max(0, thresholdSpend - progressSpend)),
            nextTierName: nextTier.name ?? 'Next',
          })
        : '',
    eliteStatusInfo: expiry.isValid
      ? t('torchingRewards.statusExpires', { tierName, date: expiry.toFormat('MM/dd/yyyy') })
      : '',
    requalificationInfo: shouldShowRemainingSpend
      ? replacePlaceholders(templates.APP_TIER_STATUS_PROGRESS, { year: expirationYear + 1 })
      : '',
  };
}

/** For example, "View Elite Status Benefits", or "View Elite Benefits" without `hasStatus`. */
export function benefitsLinkText(tier: string | undefined, hasStatus: boolean): string {
  if (!tier) return t('torchingRewards.viewBenefits');
  return t(hasStatus ? 'torchingRewards.viewTorchingBenefits' : 'torchingRewards.viewMemberBenefits', { tier });
}
