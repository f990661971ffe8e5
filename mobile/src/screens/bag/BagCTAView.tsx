/*
 * Renders the bar with the bag's main buttons and the notes above them. `BagCTAView` works out
 * whether a closed restaurant blocks the order and whether the time slots must be loaded again,
 * then hands both to `Buttons`. There, a required sign-in comes first, then the way out of a
 * closed restaurant, then the retry, then checkout. The bar reports its height to the parent,
 * which needs it to keep the list's end visible. The brand's styles are gathered in `look`.
 */
import { GradientWrapper, Icon, ParagraphHint, PrimaryButton, SecondaryButton } from '@corvane/ui-kit';
import { StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { byBrand, isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import {
  BUTTON_RADIUS,
  LARGE_BUTTON_HEIGHT,
  MEDIUM_BUTTON_HEIGHT,
  SCREEN_HORIZONTAL_PADDING,
  TAB_BAR_PADDING_BOTTOM,
} from '../../config/constants/layout';
import { HIDE_BOTTOM_CTA, SHOULD_DISABLE_ADD_MORE_CTA_IF_SUBTOTAL_EXCEEDED_LIMIT } from '../../config/features/bag';
import { BRANDS_WITH_REWARDS_NOTE } from '../../config/features/offers';
import { useKeyboardHeight } from '../../hooks/screen/useKeyboardHeight';
import { useClosedStoreAction } from '../../hooks/stores/useClosedStoreAction';
import { useIsCheckoutAvailable } from '../../hooks/stores/useIsCheckoutAvailable';
import { useTimeDependentSelector } from '../../hooks/time/useTimeDependentValue';
import { t } from '../../locales/t';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { brandedCommonStyle } from '../../theme/brandedCommonStyle';
import { palette } from '../../theme/colors/palette';
import { type ClosedReason, closedReasonText } from '../../utils/stores/closedReasonText';
import { containsNoDishes, hasUnavailableLines } from './bagSelectors';
import { isTotalExceeded } from './totals/bagTotals';
import { useRetryTimeSlots } from './useRetryTimeSlots';

type Props = {
  /** An experiment's layout: `row` (joined), `column`, `split` ("Add more items" at the top) or "" (side by side). */
  layout: string;
  /**
   * Serves the button inside the bar. In the layout "split", the parent gives the same action to
   * `AddMoreRow` instead.
   */
  onPressMore: () => void;
  onPressCheckout: () => void;
  /** True while the checks before checkout are running. */
  isChecking: boolean;
  onPressSignIn: () => void;
  /**
   * Called after each layout of the bar. The bar floats over the list, so the parent must pad the
   * list by this height.
   */
  onHeightChange: (height: number) => void;
};

const isNobix = isBrandIn(BRAND_IDS.Nobix);
const isZaq = isBrandIn(BRAND_IDS.ZAQ);

/**
 * The selector stands before the brand check, so the hook is called whatever the brand. In the
 * reverse order, `&&` could skip it.
 */
const useIsAddMoreDisabled = () =>
  useAppSelector(isTotalExceeded) && isBrandIn(SHOULD_DISABLE_ADD_MORE_CTA_IF_SUBTOTAL_EXCEEDED_LIMIT);

/**
 * One of the four reasons is enough to disable checkout. The result applies to the plain checkout
 * button; `Buttons` ignores it for signing in and for retrying.
 */
function useIsCheckoutDisabled() {
  const { isAvailable } = useIsCheckoutAvailable();
  // Read through the time-dependent hook, so that the answer can change as time passes, even if
  // nothing in the store does.
  const hasUnavailable = useTimeDependentSelector(hasUnavailableLines);
  // By design, `ZAQ` ignores the restaurant's limit. If the back end rejects the total, checkout shows an error.
  const isExceeded = useAppSelector(isTotalExceeded) && !isZaq;
  const isEmpty = useAppSelector(containsNoDishes);
  return !isAvailable || hasUnavailable || isExceeded || isEmpty;
}

/**
 * `whyClosed` can be set while `isBlocked` is false, namely when `ZAQ` shows the reason in its
 * header. Test `isBlocked`, not `whyClosed`, to decide what the bar offers.
 */
type ButtonsProps = Props & { isBlocked: boolean; whyClosed?: ClosedReason; loadTimes?: () => void };

function Buttons(props: ButtonsProps) {
  const { layout, isBlocked, whyClosed, loadTimes, isChecking, onPressMore, onPressCheckout, onPressSignIn } = props;
  const isCheckoutDisabled = useIsCheckoutDisabled();
  const isAddMoreDisabled = useIsAddMoreDisabled();
  // Applies to logged-out Nobix customers while guest checkout is switched off. In the other
  // brands, it is always false.
  const mustSignIn = useAppSelector(
    (state) => isNobix && !select.user.isLoggedIn(state) && !select.remoteConfig.enableGuestCheckout(state),
  );
  const wayToOrder = useClosedStoreAction(whyClosed, { text: t('bag.selectDifferentLocation') });
  // The presence of `loadTimes` is the signal for a retry: it changes the button's text, its
  // action and whether it can be disabled.
  const checkoutText = loadTimes ? t('components.errorScreen.tryAgain') : t('bag.checkout');
  const isColumn = layout === 'column';
  // Joined styles need two buttons. In the layout `row`, a required sign-in leaves one button,
  // which must keep its own corners on both sides.
  const isJoined = layout === 'row' && !mustSignIn;
  // `share` divides a row's width evenly. In a column, the same `flex` would act on the height, so
  // it is left out there.
  const button = [look.button, !isColumn && styles.share];

  // One button replaces both when the restaurant is closed. Customers who must sign in are exempt
  // and keep the sign-in button even then.
  if (isBlocked && !mustSignIn) {
    return <PrimaryButton {...wayToOrder} style={look.button} textStyle={look.text} />;
  }

  // Without a sign-in, the layouts `row`, `column` and "" show "Add more items" here, and `split`
  // leaves it to `AddMoreRow`. With a required sign-in, only `column` shows it, and only while the
  // restaurant isn't blocked.
  const offersMore = mustSignIn ? isColumn && !isBlocked : layout !== 'split';
  // Signing in and retrying stay enabled even if the bag itself can't be ordered, because both are
  // steps towards fixing that. Only the plain checkout button is disabled by the bag's state or by
  // running checks.
  return (
    <View style={isColumn ? styles.column : [styles.row, isNobix && !isJoined && styles.apart]}>
      {offersMore ? (
        <SecondaryButton
          text={t('bag.addMoreItems')}
          testID="AddMoreButton"
          isDisabled={isAddMoreDisabled}
          onPress={onPressMore}
          style={[button, isJoined && look.leftButton]}
          textStyle={look.text}
        />
      ) : null}
      <PrimaryButton
        text={mustSignIn ? t('bag.signInToCheckout') : checkoutText}
        testID={mustSignIn ? 'SignInToCheckout' : 'CheckoutButton'}
        isDisabled={!mustSignIn && !loadTimes && (isCheckoutDisabled || isChecking)}
        aria-busy={isChecking}
        onPress={mustSignIn ? onPressSignIn : (loadTimes ?? onPressCheckout)}
        style={[button, isJoined && look.rightButton]}
        textStyle={look.text}
      />
    </View>
  );
}

export function BagCTAView(props: Props) {
  const whyClosed = useTimeDependentSelector(select.user.closedReason);
  // For `ZAQ`, this is the one reason that blocks the bar. With another reason, `ZAQ` keeps its
  // normal buttons and shows no closing note here, whereas other brands are blocked by each
  // reason.
  const canSwitchToPickup = whyClosed === 'noDelivery';
  // `ZAQ` shows most of the reasons why a restaurant is closed in the header instead.
  const isBlocked = !!whyClosed && (!isZaq || canSwitchToPickup);
  // The hook may return nothing. Both values are then undefined, and the button stays a plain
  // checkout button.
  const { problem, loadTimes } = useRetryTimeSlots() ?? {};
  const isKeyboardOpen = useKeyboardHeight().height > 0;
  // Must come after the hooks above, since a render that returned earlier would call fewer of
  // them.
  if (isKeyboardOpen && isBrandIn(HIDE_BOTTOM_CTA)) return null;

  const Bar = isNobix ? GradientWrapper : View;
  // The closing note excludes the other two, which can appear together. `{...props}` comes first,
  // so the values computed here would win over props of the same name.
  return (
    <Bar
      onLayout={({ nativeEvent }) => props.onHeightChange(nativeEvent.layout.height)}
      style={[styles.bar, look.bar, isKeyboardOpen && styles.underList]}
    >
      {isBlocked ? (
        <ParagraphHint role="alert" textAlign="center" style={styles.note}>
          {closedReasonText(whyClosed)}
        </ParagraphHint>
      ) : null}
      {isBrandIn(BRANDS_WITH_REWARDS_NOTE) && !isBlocked ? (
        <ParagraphHint textAlign="center" style={styles.note}>
          {t('rewards.note')}
        </ParagraphHint>
      ) : null}
      {problem && !isBlocked ? (
        <ParagraphHint role="alert" textAlign="center" style={styles.note}>
          {problem}
        </ParagraphHint>
      ) : null}
      <Buttons {...props} isBlocked={isBlocked} whyClosed={whyClosed} loadTimes={loadTimes} />
    </Bar>
  );
}

/** For the layout "split" of `BagCTAView`. */
export function AddMoreRow({ onPress }: { onPress: () => void }) {
  // Uses the same rule as the button in the bar, so both places agree on when adding is allowed.
  // `Buttons` hides its own copy in the layout "split", so the shared test id appears once.
  const isDisabled = useIsAddMoreDisabled();

  return (
    <SecondaryButton
      text={t('bag.addMoreItems')}
      testID="AddMoreButton"
      isDisabled={isDisabled}
      onPress={onPress}
      style={styles.addMore}
    >
      <Icon name="arrow-left" size={18} color={isDisabled ? 'grey.4' : ARROW_COLOR} />
    </SecondaryButton>
  );
}

/**
 * `AddMoreRow` stands above this constant but reads it during rendering, after the module has
 * finished loading.
 */
const ARROW_COLOR = byBrand({ [BRAND_IDS.Mervos]: 'primary.light', [BRAND_IDS.ZAQ]: 'common.black' }, 'primary.main');

/**
 * `bar` floats over the list. `underList` is last in the style array, so its `relative` wins and
 * the bar then takes up space of its own below the list.
 */
const styles = StyleSheet.create({
  bar: { position: 'absolute', left: 0, right: 0, bottom: 0, paddingHorizontal: SCREEN_HORIZONTAL_PADDING },
  // While the keyboard is open, floating buttons could cover the promo code field.
  underList: { position: 'relative' },
  note: { marginBottom: 7 },
  row: { flexDirection: 'row' },
  apart: { gap: 8 },
  column: { gap: 5 },
  share: { flex: 1 },
  addMore: { flexDirection: 'row-reverse', gap: 8, marginVertical: 16, marginHorizontal: 20 },
});

/**
 * Requires each part of a look, so a brand's entry that lacks one fails type checking.
 */
type Look = Record<'bar' | 'button' | 'leftButton' | 'rightButton', ViewStyle> & { text: TextStyle };

/**
 * The size comes after the spread, so it replaces a size from the branded style. The default look
 * replaces it once more, with 14.
 */
const commonText = { ...brandedCommonStyle.bagCtaBtnText, fontSize: 16 };

/**
 * The side buttons round their outer corners and leave the inner ones alone. Their margins of 1
 * each add up to a gap of 2 between joined buttons.
 */
const commonLook: Look = {
  bar: { paddingVertical: TAB_BAR_PADDING_BOTTOM, backgroundColor: palette.common.white },
  button: { height: LARGE_BUTTON_HEIGHT, paddingHorizontal: 5 },
  leftButton: { marginRight: 1, borderTopLeftRadius: BUTTON_RADIUS, borderBottomLeftRadius: BUTTON_RADIUS },
  rightButton: { marginLeft: 1, borderTopRightRadius: BUTTON_RADIUS, borderBottomRightRadius: BUTTON_RADIUS },
  text: commonText,
};

/**
 * Nobix works the other way round: its buttons are fully rounded, so the side styles set the inner
 * corners to 0, and margins of 0.5 each leave a gap of 1. Its bar has no background color here,
 * because it is a `GradientWrapper` instead of a plain `View`.
 */
const look = byBrand<Look>(
  {
    [BRAND_IDS.ZAQ]: commonLook,
    [BRAND_IDS.Nobix]: {
      bar: { paddingTop: 30, paddingBottom: 11 },
      button: { height: MEDIUM_BUTTON_HEIGHT, borderRadius: 24, paddingHorizontal: 5 },
      leftButton: { marginRight: 0.5, borderTopRightRadius: 0, borderBottomRightRadius: 0 },
      rightButton: { marginLeft: 0.5, borderTopLeftRadius: 0, borderBottomLeftRadius: 0 },
      text: { fontSize: 16 },
    },
  },
  { ...commonLook, text: { ...commonText, fontSize: 14 } },
);
