import { ECertificateStatuses, ERewardsScreen, type RewardCertificate } from '@corvane/core';
import { useNavigation } from '@react-navigation/native';
import { logRewardRedeemPress, logRewardViewDetailsPress } from '../../../analytics/events/rewards';
import { RewardEngagementTypes } from '../../../analytics/vocabulary/rewardValues';
import { EModalScreens } from '../../../config/navigation/routes';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { useIsRewardBusy } from './oneCallAtATime';
import type { TileAction } from './TileLinks';
import { useCatalogCertificate } from './useCatalogCertificate';
import { useNavigateToTorchinRedeemModal } from './useNavigateToTorchinRedeemModal';

export type TilePlace = {
  screen: ERewardsScreen;
  /** The section's title. Without this title, presses aren't logged, and no modal opens after a purchase. */
  placement?: string;
};

export function useCatalogTile(certificate: RewardCertificate, { screen, placement }: TilePlace) {
  const { id, title, status, points, certificateNumber } = certificate;
  const navigation = useNavigation();
  const isAffordable = useAppSelector((state) => select.user.pointsBalance(state) >= (points ?? 0));
  const { redeem, refund } = useCatalogCertificate(certificate, title);
  const isBusy = useIsRewardBusy(id);
  const confirmPurchase = useNavigateToTorchinRedeemModal({ needsTier: false });

  function actionOf(): TileAction | undefined {
    if (status === ECertificateStatuses.PENDING_CANCELLATION) return { text: t('rewards.refundPending') };
    // Some servers call a bought certificate inactive.
    if (certificateNumber || status === ECertificateStatuses.ACTIVE)
      return { text: t('rewards.refundPoints'), isBusy, onPress: () => refund() };
    // If the price is missing, the certificate can't be bought. A free certificate has the price 0.
    if (points === undefined) return undefined;
    const steps = { logPress: () => logRewardRedeemPress(placement, title), onBought: () => confirmPurchase(points) };
    // By design, tiles on `RewardsListScreen` log no press and open no modal after a purchase.
    return { text: t('rewards.redeem'), isBusy, onPress: () => redeem(screen, placement ? steps : {}) };
  }

  function openDetails() {
    const { VIEW_DETAILS, VIEW_FOOD_DETAILS } = RewardEngagementTypes;
    if (placement)
      logRewardViewDetailsPress(
        placement,
        title,
        screen === ERewardsScreen.CAROUSEL ? VIEW_FOOD_DETAILS : VIEW_DETAILS,
      );
    navigation.navigate(EModalScreens.REWARD_DETAILS, { selector: select.rewardsCatalog.certificateById(id) });
  }

  // By design, customers with too few points only find the refund of an earlier purchase in the reward's details.
  return { isAffordable, action: isAffordable ? actionOf() : undefined, openDetails };
}
