import {
  ECertificateStatuses,
  EOfferStatuses,
  EYourRewardsTypes,
  type RewardDetails,
  type RewardEntry,
} from '@corvane/core';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { t } from '../../../locales/t';
import { formatPoints } from '../../../utils/texts/formatPoints';
import { formatDisplayEndDate, formatDisplayStartDate } from '../shared/rewardDates';

/** `redeem` buys the reward with points. `pending` does nothing, and shows "Refund Pending". */
export type RewardAction = 'activate' | 'redeem' | 'refund' | 'pending';

type Description = { title?: string; secondLine?: string; validity?: string; action?: RewardAction };

const CERTIFICATE_ACTIONS: Partial<Record<RewardDetails['status'], RewardAction>> = {
  [ECertificateStatuses.ACTIVE]: 'refund',
  [ECertificateStatuses.INACTIVE]: 'redeem',
  [ECertificateStatuses.PENDING_CANCELLATION]: 'pending',
};

/** Some servers send the title only as `name`. */
export const titleOf = ({ name, title }: Pick<RewardDetails, 'name' | 'title'>) => name || title;

function formatExpiryDate(reward: RewardDetails, ownRewards: readonly RewardEntry[]) {
  const { expirationDateTime, displayExpirationDate, endDateTime } = reward;
  const title = titleOf(reward);
  // A reward from the catalog has no expiry date, but the customer may already own the same reward.
  const ownReward = title ? ownRewards.find((own) => titleOf(own) === title) : undefined;
  return formatDisplayEndDate(
    expirationDateTime || displayExpirationDate || endDateTime || ownReward?.expirationDateTime,
  );
}

export function describeReward(reward: RewardDetails, ownRewards: readonly RewardEntry[]): Description {
  const { rewardType, status, points } = reward;
  const end = formatExpiryDate(reward, ownRewards);

  if (rewardType === EYourRewardsTypes.OFFER) {
    if (status !== EOfferStatuses.ACTIVE && status !== EOfferStatuses.INACTIVE) return {};
    const dates = { startDateFormatted: formatDisplayStartDate(reward.startDateTime), endDateFormatted: end };
    return {
      title: titleOf(reward),
      secondLine: t('rewards.LTO'),
      validity: end && t('rewards.validBetween', dates),
      action: status === EOfferStatuses.INACTIVE ? 'activate' : undefined,
    };
  }

  const action = CERTIFICATE_ACTIONS[status];
  if (!action) return {};
  // By design, free rewards have no button here. Customers can redeem them in the catalog's list.
  const isOffered = points === undefined ? action !== 'redeem' : points > 0;
  return {
    title: titleOf(reward),
    secondLine: points === undefined ? undefined : t('rewards.fullFormPoints', { points: formatPoints(points) }),
    validity: end && t('rewards.expires', { date: end }),
    action: isOffered ? action : undefined,
  };
}

export function termsOf(reward: RewardDetails): string {
  if (reward.terms?.trim()) return reward.terms;
  const title = titleOf(reward);
  // Other brands have no default terms, because these texts name ZAQ's restaurants.
  if (!title || !isBrandIn(BRAND_IDS.ZAQ)) return '';
  return `${t('rewards.rewardDetailsTerms1')} ${title}. ${t('rewards.rewardDetailsTerms2')}`;
}
