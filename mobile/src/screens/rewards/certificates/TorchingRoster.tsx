/*
 * Shows the available certificates on one scrolling page, in two sections divided by the member's
 * points balance. Both inputs come from the store, so a changed balance moves certificates between
 * the sections on the next render.
 */
import { StyleSheet } from 'react-native';
import { SCREEN_HORIZONTAL_PADDING } from '../../../config/constants/layout';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { CatalogScreen } from './CatalogScreen';
import { splitByBalance } from './catalogGroups';
import { TorchingRosterCategory } from './TorchingRosterCategory';

/** Affordable rewards come first. `RewardsRosterScreen` lists only the categories of these rewards. */
export function TorchingRoster() {
  const certificates = useAppSelector(select.rewardsCatalog.availableCertificates);
  const balance = useAppSelector(select.user.pointsBalance);
  // A price equal to the balance counts as redeemable. A certificate without a price ends up in
  // `withinReach`, because it is compared as the largest safe integer.
  const { redeemable, withinReach } = splitByBalance(certificates, balance);

  return (
    <CatalogScreen scroll={{ contentContainerStyle: styles.content }}>
      <TorchingRosterCategory title={t('torchingRewards.redeem.roster.redeemableRewards')} data={redeemable} />
      <TorchingRosterCategory title={t('torchingRewards.redeem.roster.rewardsWithinReach')} data={withinReach} />
    </CatalogScreen>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: SCREEN_HORIZONTAL_PADDING, paddingVertical: 8 },
});
