/*
 * Shows one reward that the customer owns, either an offer or a certificate, with the link that
 * fits its state. The reward's type and status are reduced to a state name, which picks an entry
 * from a table of actions: activate, refund, or a plain text. While a call for this reward is
 * running, its link shows a spinner. Details open in a modal that gets a selector rather than the
 * reward itself.
 */
import { ECertificateStatuses, EOfferStatuses, EYourRewardsTypes, type RewardEntry } from '@corvane/core';
import { RewardTile } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import {
  logRewardActiveOfferPress,
  logRewardRefundPress,
  logRewardViewDetailsPress,
} from '../../../analytics/events/rewards';
import { RewardEngagementTypes } from '../../../analytics/vocabulary/rewardValues';
import { RewardsRoasterPlaceholder } from '../../../assets/images/pictures';
import { EModalScreens } from '../../../config/navigation/routes';
import { t } from '../../../locales/t';
import { select } from '../../../store/select/select';
import { formatDisplayEndDate, formatDisplayStartDate } from '../shared/rewardDates';
import { titleOf } from './describeReward';
import { useIsRewardBusy } from './oneCallAtATime';
import { TileLinks } from './TileLinks';
import { useOfferAndCertificate } from './useOfferAndCertificate';

type Props = {
  reward: RewardEntry;
  /** True on the points page, where the tile has shorter texts. */
  isTorchingRewards?: boolean;
};

/** Two certificates of the same kind have the same id, but different numbers. */
export const rewardKey = ({ number, id }: RewardEntry) => (number ? `certificate-${number}` : `offer-${id}`);

/**
 * Typed as `unknown[]` so that `includes` accepts any status. Offers don't reach this check, so
 * the offer status in it matters only for a certificate that carries that value.
 */
const REFUNDABLE: unknown[] = [EOfferStatuses.ACTIVE, ECertificateStatuses.ACTIVE, ECertificateStatuses.INACTIVE];

/**
 * Returns a key of `actions`, or `undefined` for a status that allows nothing. Such a reward gets
 * neither an action nor a validity text.
 */
function stateOf({ rewardType, status }: RewardEntry) {
  if (rewardType === EYourRewardsTypes.OFFER) {
    if (status === EOfferStatuses.ACTIVE) return 'activeOffer';
    return status === EOfferStatuses.INACTIVE ? 'inactiveOffer' : undefined;
  }
  if (status === ECertificateStatuses.PENDING_CANCELLATION) return 'refundPending';
  return REFUNDABLE.includes(status) ? 'refundable' : undefined;
}

/**
 * `||` also skips empty strings, so the first date with content wins. An offer from 06/11 to
 * 06/12/2026 gives "06/11 - 06/12/2026" after the label, and one without a start date gives only
 * the end.
 */
function validityOf(reward: RewardEntry, hasFullStop: boolean): string {
  const end = formatDisplayEndDate(reward.displayExpirationDate || reward.expirationDateTime || reward.endDateTime);
  // Without an end date, a start date would look like the only valid day.
  if (!end) return '';
  if (reward.rewardType === EYourRewardsTypes.CERTIFICATE) return t('rewards.expires', { date: end });
  const dates = [formatDisplayStartDate(reward.startDateTime), end].filter(Boolean).join(' - ');
  return `${t('rewards.LTOValid')} ${dates}${hasFullStop ? '.' : ''}`;
}

export function YourRewardsTile({ reward, isTorchingRewards = false }: Props) {
  const { id, code, number, priceInPoints } = reward;
  const navigation = useNavigation();
  const { patchActivateOffer, returnCertificate } = useOfferAndCertificate();
  // Takes the number as well as the id, because certificates of one kind share their id.
  const isBusy = useIsRewardBusy(id, number);
  const isOffer = reward.rewardType === EYourRewardsTypes.OFFER;
  const title = titleOf(reward);
  const placement = t(isOffer ? 'torchingRewards.offers' : 'torchingRewards.rewards');
  const state = stateOf(reward);

  // Entries without `onPress` become disabled links. A certificate's entry is used only if its
  // price is neither missing nor 0, while an offer needs no price.
  const actions = {
    activeOffer: { text: t('rewards.activeOffer') },
    inactiveOffer: {
      isBusy,
      text: t(isTorchingRewards ? 'torchingRewards.activate' : 'rewards.activateOffer'),
      // The logging is handed over as a callback instead of running here on the press. `void`
      // marks that the promise is deliberately not awaited.
      onPress: () => void patchActivateOffer({ offerId: id, code }, () => logRewardActiveOfferPress(placement, title)),
    },
    refundable: {
      isBusy,
      text: t('rewards.refundPoints'),
      // The number comes first because the id alone can't tell two certificates of one kind apart.
      // The id serves rewards without a number.
      onPress: () => void returnCertificate(number || id, () => logRewardRefundPress(title)),
    },
    refundPending: { text: t('rewards.refundPending') },
  };

  function openDetails() {
    const { VIEW_OFFER_DETAILS, VIEW_DETAILS } = RewardEngagementTypes;
    logRewardViewDetailsPress(placement, title, isOffer ? VIEW_OFFER_DETAILS : VIEW_DETAILS);
    navigation.navigate(EModalScreens.REWARD_DETAILS, {
      selector: select.user.rewardById(number || id),
      headerTitle: t(isOffer ? 'navigation.header.offerDetails' : 'navigation.header.rewardDetails'),
    });
  }

  return (
    <RewardTile
      isRewardAvailable
      title={title}
      subtitle={state ? validityOf(reward, !isTorchingRewards) : ''}
      subtitleColor="grey.6"
      image={reward.imageUrl}
      fallbackImage={isOffer ? undefined : RewardsRoasterPlaceholder}
      style={styles.tile}
      styles={isTorchingRewards ? undefined : NARROW_PICTURE}
    >
      <TileLinks
        title={title}
        action={state && (isOffer || priceInPoints) ? actions[state] : undefined}
        onPressDetails={openDetails}
      />
    </RewardTile>
  );
}

/** Leaves more room for an offer's start and end date. */
const NARROW_PICTURE = { rewardImage: { width: 64 } };

const styles = StyleSheet.create({
  tile: { minHeight: 100, paddingVertical: 10 },
});
