/*
 * Splits the member's current rewards into certificates and offers and shows each kind in a
 * section of its own. The certificates section is always there and explains itself when empty,
 * while the offers section disappears without offers. Both use the same list component, which cuts
 * each list separately, so many certificates can't crowd out the offers.
 */
import { EYourRewardsTypes, type RewardEntry } from '@corvane/core';
import { Paragraph, useFirstFew } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { EntryBoundary } from '../../../components/errors/EntryBoundary';
import { MEDIUM_BUTTON_HEIGHT } from '../../../config/constants/layout';
import { useTimeDependentSelector } from '../../../hooks/time/useTimeDependentValue';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { FilledButton } from '../../../theme/shared/appButtons';
import { size } from '../../../theme/textStyle';
import { openMenu } from '../../../utils/navigation/openTab';
import { rewardKey, YourRewardsTile } from '../certificates/YourRewardsTile';
import { pointsSectionStyle, SectionHeader } from './SectionHeader';

export function YourRewards() {
  const rewards = useTimeDependentSelector(select.user.currentRewards);
  // Only a balance of exactly 0 counts. A member with 40 points and no certificates sees the text
  // about having no rewards, but not the button to the menu.
  const hasNoPoints = useAppSelector((state) => select.user.pointsBalance(state) === 0);
  // Rewards of a type other than these two are not shown here.
  const certificates = rewards.filter(({ rewardType }) => rewardType === EYourRewardsTypes.CERTIFICATE);
  const offers = rewards.filter(({ rewardType }) => rewardType === EYourRewardsTypes.OFFER);

  return (
    <View style={styles.blocks}>
      <View style={pointsSectionStyle}>
        <SectionHeader title={t('torchingRewards.rewards')} />
        {certificates.length > 0 ? <RewardsList data={certificates} /> : <RewardsAbsence shouldShowCta={hasNoPoints} />}
      </View>
      {offers.length > 0 ? (
        <View style={pointsSectionStyle}>
          <SectionHeader title={t('torchingRewards.offers')} />
          <RewardsList data={offers} />
        </View>
      ) : null}
    </View>
  );
}

/** A phone's screen has no room for more tiles. */
const TILES_IN_SIGHT = 3;

/**
 * A component of its own because it calls a hook: the parent renders the lists conditionally, and
 * a hook can't be called conditionally.
 */
function RewardsList({ data }: { data: RewardEntry[] }) {
  // The boundary wraps a single tile, so a tile that fails to render doesn't take its neighbours
  // with it. The key has to sit on the boundary, the outermost element of the list.
  return useFirstFew(data, TILES_IN_SIGHT).map((reward) => (
    <EntryBoundary key={rewardKey(reward)} place="reward">
      <YourRewardsTile reward={reward} isTorchingRewards />
    </EntryBoundary>
  ));
}

function RewardsAbsence({ shouldShowCta }: { shouldShowCta: boolean }) {
  // Also serves as the test ID, which therefore changes with the language.
  const buttonText = t('torchingRewards.noRewardsCta');

  return (
    <>
      <Paragraph style={size(12, 16)}>{t('rewards.noRewards')}</Paragraph>
      {shouldShowCta ? (
        <FilledButton
          text={buttonText}
          testID={buttonText}
          onPress={openMenu}
          style={styles.button}
          textStyle={size(16)}
        />
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  blocks: { paddingBottom: 30 },
  button: { alignSelf: 'flex-start', height: MEDIUM_BUTTON_HEIGHT, paddingHorizontal: 24 },
});
