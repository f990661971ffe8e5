/*
 * Shows a single reward or offer with its terms, and a footer button for the one action it
 * currently allows. The reward is read from the store through a selector in the route params, so
 * the page follows store changes while it is open. `describeReward` derives the texts and the
 * action from the reward and the member's own rewards. `ActionButton` then turns that action into
 * a button and its call, and stays disabled while a call for this reward is running.
 */
import { ERewardsScreen, EYourRewardsTypes, type RewardDetails } from '@corvane/core';
import { Image, ParagraphHint, ParagraphSmall, Text } from '@corvane/ui-kit';
import { ScrollView, StyleSheet, View } from 'react-native';
import {
  logRewardActiveOfferPress,
  logRewardRedeemPress,
  logRewardRefundPress,
} from '../../../analytics/events/rewards';
import { RewardsRoasterPlaceholder } from '../../../assets/images/pictures';
import { Screen } from '../../../components/screen/Screen';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { LARGE_BUTTON_HEIGHT, SCREEN_HORIZONTAL_PADDING } from '../../../config/constants/layout';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { t } from '../../../locales/t';
import { useModalPageHeader } from '../../../navigation/headers/useModalPageHeader';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { FilledButton, UnderlinedButton } from '../../../theme/shared/appButtons';
import { headers } from '../../../theme/sheets/headers';
import { subheaders } from '../../../theme/sheets/subheaders';
import { upper } from '../../../theme/textStyle';
import { formatPoints } from '../../../utils/texts/formatPoints';
import { BalanceBanner } from '../shared/BalanceBanner';
import { describeReward, type RewardAction, termsOf } from './describeReward';
import { useIsRewardBusy } from './oneCallAtATime';
import { useCatalogCertificate } from './useCatalogCertificate';
import { useNavigateToTorchinRedeemModal } from './useNavigateToTorchinRedeemModal';
import { useOfferAndCertificate } from './useOfferAndCertificate';

/**
 * One shared object, so the fallback selector returns the same reference each time. A new object
 * per call would look like a changed value to the store hook and cause needless renders.
 */
const NO_REWARD: RewardDetails = { status: '' };
const selectNoReward = () => NO_REWARD;

/**
 * Expects the price minus the balance: for 500 points and a balance of 320 the text names 180. At
 * exactly 0 the reward is already eligible, the same limit that enables the redeem button.
 */
const eligibilityText = (missingPoints: number) =>
  missingPoints > 0
    ? t('rewards.redeemIneligible', { points: formatPoints(missingPoints) })
    : t('rewards.redeemEligible');

export function RewardDetailsScreen({ route }: ScreenProps<'REWARD_DETAILS'>) {
  // The fallback keeps the hook call valid when the route has no params.
  const reward = useAppSelector(route.params?.selector ?? selectNoReward);
  const ownRewards = useAppSelector(select.user.currentRewards);
  const balance = useAppSelector(select.user.pointsBalance);
  useModalPageHeader({ title: route.params?.headerTitle ?? t('navigation.header.rewardDetails') });

  const { title, secondLine, validity, action } = describeReward(reward, ownRewards);
  const isOffer = reward.rewardType === EYourRewardsTypes.OFFER;
  const isForSale = action === 'redeem';
  // A reward without a price counts as 0 points, so it is affordable with any balance of 0 or
  // more.
  const missingPoints = (reward.points ?? 0) - balance;

  // The footer is left out when the reward allows no action. The eligibility text is added to the
  // balance only for a reward that is for sale, since it means nothing for one already owned. The
  // placeholder picture is for rewards; offers get none.
  return (
    <Screen
      footer={
        action ? (
          <View style={styles.footer}>
            <ActionButton action={action} reward={reward} isAffordable={missingPoints <= 0} />
          </View>
        ) : null
      }
    >
      {isBrandIn(BRAND_IDS.ZAQ) ? (
        <BalanceBanner suffix={`. ${isForSale ? eligibilityText(missingPoints) : ''}`} />
      ) : null}
      <ScrollView contentContainerStyle={styles.body}>
        <Text role="heading" testID="Reward Title" style={styles.title}>
          {title}
        </Text>
        <Text style={isOffer ? styles.offerLine : headers.cardHeader}>{secondLine}</Text>
        {validity ? <ParagraphSmall color="grey.6">{validity}</ParagraphSmall> : null}
        <Image
          fadesIn
          testID="productImage"
          uri={reward.imageUrl}
          source={isOffer ? undefined : RewardsRoasterPlaceholder}
          resizeMode="contain"
          style={styles.picture}
        />
        <ParagraphHint numberOfLines={20} color="grey.6">
          {termsOf(reward)}
        </ParagraphHint>
      </ScrollView>
    </Screen>
  );
}

type ActionProps = { action: RewardAction; reward: RewardDetails; isAffordable: boolean };

function ActionButton({ action, reward, isAffordable }: ActionProps) {
  const { id = '', code, title, name, points, certificateNumber } = reward;
  const { patchActivateOffer, returnCertificate } = useOfferAndCertificate();
  const catalog = useCatalogCertificate(reward, name);
  // Checked by both the id and the certificate number, as a reward can be handled under either.
  const isBusy = useIsRewardBusy(id, certificateNumber);
  // Spread into the buttons that start a call. `aria-busy` tells assistive technology that a call
  // is running, and `meaning` is dropped for that time.
  const busy = { isDisabled: isBusy, 'aria-busy': isBusy, meaning: isBusy ? undefined : action };
  const confirmPurchase = useNavigateToTorchinRedeemModal({ needsTier: true });

  const activate = () => void patchActivateOffer({ offerId: id, code }, () => logRewardActiveOfferPress(title, name));

  // The press is logged through a callback handed to the catalog, and `onBought` opens the
  // confirmation with the reward's points.
  const redeem = () =>
    catalog.redeem(ERewardsScreen.DETAIL, {
      logPress: () => logRewardRedeemPress(title, name),
      onBought: () => confirmPurchase(points),
    });

  // A certificate number marks a reward bought from the catalog, which is refunded there; one
  // without it is returned by its id. Both ways log the same press event.
  function refund() {
    const logPress = () => logRewardRefundPress(name);
    const isFromCatalog = !!certificateNumber;
    if (isFromCatalog) catalog.refund(logPress);
    else void returnCertificate(id, logPress);
  }

  switch (action) {
    case 'activate':
      return <FilledButton {...busy} text={t('rewards.activateOffer')} onPress={activate} style={styles.button} />;
    case 'redeem':
      // `isDisabled` has to come after the spread, because it widens the busy check with the price
      // check and would otherwise be overwritten.
      return (
        <FilledButton
          {...busy}
          text={t('rewards.redeemReward')}
          isDisabled={isBusy || !isAffordable}
          onPress={redeem}
          style={styles.button}
        />
      );
    case 'refund':
      return (
        <UnderlinedButton {...busy} text={t('rewards.refundPoints')} onPress={refund} style={isBusy && styles.dimmed} />
      );
    // This button has no press handler: it just states that the refund is under way.
    case 'pending':
      return <UnderlinedButton text={t('rewards.refundPending')} />;
  }
}

/**
 * `dimmed` is applied by the refund button while a call runs; the filled buttons share a fixed
 * height instead.
 */
const styles = StyleSheet.create({
  body: { padding: SCREEN_HORIZONTAL_PADDING, paddingTop: 24, gap: 6 },
  title: headers.secondaryHeader,
  offerLine: { ...subheaders.cardSubheader, ...upper },
  picture: { width: '100%', height: 270, marginVertical: 16 },
  footer: { paddingHorizontal: SCREEN_HORIZONTAL_PADDING, paddingVertical: 10 },
  button: { height: LARGE_BUTTON_HEIGHT },
  dimmed: { opacity: 0.4 },
});
