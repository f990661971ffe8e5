/*
 * Decides which floating button home shows at its bottom, if any, and how much space the page must
 * leave for it. `useFooter` gathers the conditions from the experiment, the chosen store, the
 * orders and the brand; both `useFooterSpace` and `HomeFooter` read them from there, so a new
 * condition belongs in that hook.
 */
import { GradientWrapper } from '@corvane/ui-kit';
import { StyleSheet } from 'react-native';
import { OPTIMIZELY_STICKY_START_AN_ORDER_BTN } from '../../analytics/experiments/flags';
import { useOptimizelyDecision } from '../../analytics/experiments/useOptimizelyDecision';
import { OrderButton } from '../../components/orderButton/OrderButton';
import { CheckInOrderButton } from '../../components/orders/CheckInOrderButton';
import { isBrandIn } from '../../config/brand';
import { BOTTOM_CHECK_IN_BUTTON_ENABLED, BRANDS_WITH_STICKY_ORDER_BTN_ON_HOME } from '../../config/features/home';
import { useStartCheckIn } from '../../hooks/orders/useStartCheckIn';
import { useTimeDependentSelector } from '../../hooks/time/useTimeDependentValue';
import { t } from '../../locales/t';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';

/**
 * These are fixed numbers, not measurements, so they need adjusting when the height of a button
 * changes.
 */
const CHECK_IN_SPACE = 60;
const ORDER_BUTTON_SPACE = 70;

/** The height of the gradient above the check-in button. */
export const FADE_HEIGHT = 30;

function useFooter() {
  const decision = useOptimizelyDecision(OPTIMIZELY_STICKY_START_AN_ORDER_BTN);
  const hasStore = useAppSelector((state) => !!select.user.storeId(state));
  // Takes the first order that can be checked in. Without one, the id is an empty string, which
  // hides the check-in button.
  const orderId = useTimeDependentSelector((state) => select.order.ordersToCheckIn(state)[0]?.confirmationNumber ?? '');
  const hasCheckInButton = !!orderId && isBrandIn(BOTTOM_CHECK_IN_BUTTON_ENABLED);
  // Without a store, the brand's button shows whatever the experiment says; with one, only the
  // experiment's decision brings it up.
  const hasOrderButton = isBrandIn(BRANDS_WITH_STICKY_ORDER_BTN_ON_HOME) && (!!decision || !hasStore);
  return { decision, hasStore, orderId, hasCheckInButton, hasOrderButton };
}

/** Keeps the floating footer from covering the end of the page. */
export function useFooterSpace(): number {
  const { hasOrderButton, hasCheckInButton } = useFooter();
  if (hasOrderButton) return ORDER_BUTTON_SPACE;
  return hasCheckInButton ? CHECK_IN_SPACE : 0;
}

export function HomeFooter() {
  const { decision, hasStore, orderId, hasCheckInButton, hasOrderButton } = useFooter();
  // Called even without an order, because hooks may not follow an early return.
  const startCheckIn = useStartCheckIn(orderId);

  if (hasCheckInButton) {
    return (
      <GradientWrapper style={styles.checkIn}>
        <CheckInOrderButton onCheckInOrderPress={startCheckIn} />
      </GradientWrapper>
    );
  }
  if (!hasOrderButton) return null;
  return (
    <OrderButton accessibilityLabel={t('home.navTitle')} isLocationSelected={hasStore} optimizelyDecision={decision} />
  );
}

/**
 * The padding on top equals the height of the fade, so the button begins where the gradient's free
 * part ends.
 */
const styles = StyleSheet.create({
  checkIn: { paddingTop: FADE_HEIGHT, paddingHorizontal: 16, paddingBottom: 10 },
});
