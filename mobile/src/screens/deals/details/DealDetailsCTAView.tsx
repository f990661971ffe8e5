/*
 * Renders the buttons for redeeming a deal: one variant offers online and counter redemption, the
 * other online redemption alone. Both need a restaurant first and show a button to the store list
 * while there is none. State and press handlers come from the `redemption` object, while
 * availability is read from the Redux store; together they decide labels, disabled states and
 * hints. The first variant also renders the sheets for a pending question or an error, which
 * vanish once `closeSheet` clears those values.
 */
import type { Offer, RootState } from '@corvane/core';
import { ParagraphSmall, ParagraphSmallStrong, PrimaryButton, patchTestId } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { useTimeDependentSelector } from '../../../hooks/time/useTimeDependentValue';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { FilledButton, OutlinedButton } from '../../../theme/shared/appButtons';
import { isStoreOpen } from '../../../utils/hours/isStoreOpen';
import { openStoreList } from '../../../utils/stores/openLocations';
import { DealsInstoreErrorModal, InstoreConfirmationModal } from './InstoreSheets';
import type { ActiveDeals } from './redemptionChoices';
import type { DealRedemption } from './useDealRedemption';

type Props = { offer: Offer; redemption: DealRedemption };

/**
 * Gives both variants the same label rules. With this deal in the bag it says so, with another
 * deal it offers a swap, and with an empty `bag` it falls back to the caller's own `redeem` text.
 */
function onlineText({ bag }: ActiveDeals, redeem: string): string {
  if (bag === 'this') return t('dealDetails.addedToBag');
  return bag === 'other' ? t('dealDetails.swapDeal') : redeem;
}

const hasRestaurant = (state: RootState) => !!select.user.store(state);

/**
 * `DealActions` is a separate component so that its selectors and its opening-hours check are
 * mounted only when a restaurant is there.
 */
export function DealDetailsCTAView(props: Props) {
  return useAppSelector(hasRestaurant) ? (
    <DealActions {...props} />
  ) : (
    <FilledButton
      text={t('menu.selectLocationLink')}
      onPress={() => openStoreList({ viewFromOrderDetails: true })}
      style={styles.button}
    />
  );
}

function DealActions({ offer, redemption }: Props) {
  const { isInstoreOn, isQrCodeShown, active, question, errorText, confirm, closeSheet } = redemption;
  const takesOrdersAhead = useAppSelector(select.user.orderAheadAvailable);
  const isStoreAvailable = useAppSelector(select.user.isStoreAvailable);
  // The result depends on the clock as well as on the state, so a plain `useAppSelector` would
  // miss closing time if nothing in the store changed.
  const isOpen = useTimeDependentSelector((state) => isStoreOpen(select.user.store(state)));

  const isForCounter = isInstoreOn && !!offer.isRedeemableInstoreLocation;
  // A code that is requested or already shown suppresses this notice, so closing time does not
  // contradict a redemption in progress.
  const isCounterClosed = isForCounter && !isQrCodeShown && !(isStoreAvailable && isOpen);
  // The counter's message wins if both apply. For example, with the counter closed and ordering
  // ahead unavailable, the customer reads `deals.dealRedemptionNotAvailable`, and the second
  // condition is not evaluated.
  const hint = isCounterClosed
    ? t('deals.dealRedemptionNotAvailable')
    : offer.isRedeemableOnline && !takesOrdersAhead && t('deals.onlineOrderingNotAvailable');

  const OnlineButton = isInstoreOn ? OutlinedButton : FilledButton;

  return (
    <>
      {hint ? <ParagraphSmallStrong color="error.main">{hint}</ParagraphSmallStrong> : null}
      <View style={[styles.buttons, !isQrCodeShown && styles.sideBySide]}>
        {offer.isRedeemableOnline ? (
          <OnlineButton
            text={onlineText(active, t('dealDetails.redeemOnline'))}
            testID="redeemOnlineButton"
            isDisabled={!takesOrdersAhead || active.bag === 'this'}
            onPress={redemption.onPressRedeemOnline}
            style={[styles.button, !isQrCodeShown && styles.half]}
            textStyle={styles.buttonText}
          />
        ) : null}
        {isForCounter ? <InStoreButton redemption={redemption} isOpen={isOpen} /> : null}
      </View>
      {errorText ? <DealsInstoreErrorModal message={errorText} onClose={closeSheet} /> : null}
      {question ? <InstoreConfirmationModal question={question} onConfirm={confirm} onClose={closeSheet} /> : null}
    </>
  );
}

function InStoreButton({ redemption, isOpen }: Pick<Props, 'redemption'> & { isOpen: boolean }) {
  const { ownCode, isQrCodeShown, hasTimedOut } = redemption;

  // After a timeout the button asks for a new code and gets the filled style. While the new code
  // is loading or shown, `isQrCodeShown` is true and the button returns to its outlined look.
  const offersReactivation = hasTimedOut && !isQrCodeShown;
  const Button = offersReactivation ? FilledButton : OutlinedButton;
  const text = offersReactivation ? t('dealDetails.reactivateText') : t('dealDetails.redeemStore');

  return (
    <Button
      text={ownCode ? t('dealDetails.activatedInstore') : text}
      testID="redeemInStoreButton"
      isDisabled={!!ownCode || (!isOpen && !isQrCodeShown)}
      onPress={redemption.onPressRedeemInStore}
      style={[styles.button, !isQrCodeShown && styles.half]}
      textStyle={styles.buttonText}
    />
  );
}

export function RedeemRewardButton({ redemption: { active, onPressRedeemOnline } }: Pick<Props, 'redemption'>) {
  const canOrder = useAppSelector(select.user.acceptsAppOrders);
  const hasStore = useAppSelector(hasRestaurant);
  const isPromoCodeApplied = useAppSelector(select.bag.isPromoCodeApplied);
  const isInBag = active.bag === 'this';
  const isDisabled = !canOrder || isPromoCodeApplied || isInBag;
  // The promo code message is left out if this reward is itself in the bag, because the button's
  // label already explains why it is disabled.
  const obstacle = canOrder
    ? isPromoCodeApplied && !isInBag && t('rewards.promoCodeInBag')
    : t('deals.onlineOrderingNotAvailable');

  // This return must stay below the selectors, since React requires the same hooks to run on each
  // render.
  if (!hasStore) {
    return (
      <View style={styles.band}>
        <PrimaryButton text={t('menu.selectLocationLink')} onPress={() => openStoreList()} />
      </View>
    );
  }

  return (
    <View style={styles.band}>
      <PrimaryButton
        text={onlineText(active, t('rewards.redeemReward'))}
        testID={patchTestId('redeemDealButton', isDisabled)}
        isDisabled={isDisabled}
        onPress={onPressRedeemOnline}
      />
      {obstacle ? (
        <ParagraphSmall color="error.main" textAlign="center">
          {obstacle}
        </ParagraphSmall>
      ) : null}
    </View>
  );
}

/**
 * `sideBySide` and `half` are switched on by the same condition: two buttons share a row until a
 * code is shown, then they are stacked.
 */
const styles = StyleSheet.create({
  buttons: { gap: 10, marginTop: 8 },
  sideBySide: { flexDirection: 'row' },
  button: { height: 50, paddingHorizontal: 4 },
  buttonText: { fontSize: 14, letterSpacing: 0.5 },
  half: { flex: 1 },
  band: { gap: 8, padding: 16 },
});
