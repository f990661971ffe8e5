/*
 * Shows an order's status as a colored badge whose text can change as time passes. The values
 * depend on each other in this order: the time zone goes into the text, an empty text ends the
 * rendering, the status then gives the ground color, and the ground color gives the text color.
 */
import { EOrderStatuses } from '@corvane/core';
import { LARGEST_SCALE_IN_SMALL_SPACES, ParagraphHintStrong, UniversalSubheader6 } from '@corvane/ui-kit';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { byBrand } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { useTimeDependentValue } from '../../hooks/time/useTimeDependentValue';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { colors } from '../../theme/colors/colors';
import { palette } from '../../theme/colors/palette';
import { asWritten, upper } from '../../theme/textStyle';
import { stageOf } from '../../utils/orders/orderFacts';
import { getStatusText } from '../../utils/orders/statusText';

const { ZAQ, Nobix } = BRAND_IDS;

/** The maximum number of lines for an order's item names on the home page. The default is 1. */
export const NUMBER_OF_LINES_MAP: Partial<Record<string, number>> = { [Nobix]: 2 };

const ComponentByBrand = byBrand({ [Nobix]: UniversalSubheader6 }, ParagraphHintStrong);

/**
 * Used for the four statuses around the restaurant's receipt of the order. At ZAQ, the brown
 * ground differs from the primary color, so the badge's text becomes white there.
 */
const RECEIVED = byBrand({ [ZAQ]: palette.secondary.brown }, colors.primary);
const FULFILLED = byBrand({ [Nobix]: palette.common.black }, colors.black);
/**
 * Serves for every stage other than in progress and fulfilled.
 */
const CANCELLED = byBrand({ [Nobix]: palette.grey[5], [ZAQ]: palette.grey[6] }, colors.black);

/**
 * Consulted only for orders in progress. A new status of that stage needs an entry, because
 * without one the badge would have no ground under its white text.
 */
const MAP_STATUS_TO_COLOR: Partial<Record<EOrderStatuses, string>> = {
  [EOrderStatuses.CREATED]: colors.primary,
  [EOrderStatuses.PAID]: colors.primary,
  [EOrderStatuses.HOLD_FOR_EOD]: colors.primary,
  [EOrderStatuses.PREPARING_FOOD]: colors.primary,
  [EOrderStatuses.READY_FOR_PICKUP]: colors.primary,
  [EOrderStatuses.RELEASED]: RECEIVED,
  [EOrderStatuses.POS_SUBMITTED]: RECEIVED,
  [EOrderStatuses.ORDER_RECEIVED]: RECEIVED,
  [EOrderStatuses.PENDING_POS_SUBMIT]: RECEIVED,
  [EOrderStatuses.VOID]: colors.black,
};

/**
 * The stage comes first and the single status second. For example, `RELEASED` in the stage
 * "inProgress" gives brown at ZAQ and the primary color elsewhere, while a fulfilled order gets
 * `FULFILLED` whatever its exact status is.
 */
function badgeColorOf(orderStatus?: EOrderStatuses) {
  const stage = stageOf({ orderStatus });
  if (stage === 'inProgress') return orderStatus && MAP_STATUS_TO_COLOR[orderStatus];
  return stage === 'fulfilled' ? FULFILLED : CANCELLED;
}

type Props = {
  status?: EOrderStatuses;
  createdAt?: string;
  /** The time zone of the order's restaurant. By default, the selected restaurant's time zone. */
  timezone?: string;
  /**
   * Applied last, so it can override the badge's colors and paddings.
   */
  customStyle?: StyleProp<TextStyle>;
};

export function OrderStatus({ status, createdAt, timezone, customStyle }: Props) {
  // `||` also replaces an empty string, so a blank time zone leads to the selected restaurant's
  // one.
  const zone = useAppSelector((state) => timezone || select.user.storeTimezone(state));
  // The current time is read inside the callback, so each evaluation uses a fresh value instead of
  // the time of the first render.
  const text = useTimeDependentValue(() => getStatusText({ status, createdAt, zone, now: Date.now() }));
  // An empty view keeps the row's other items in place.
  if (!text) return <View />;
  const backgroundColor = badgeColorOf(status);
  // At ZAQ, `filledBtnText` is dark, because white would be unreadable on the yellow primary color.
  const color = backgroundColor === colors.primary ? colors.filledBtnText : colors.white;

  return (
    <ComponentByBrand
      maxFontSizeMultiplier={LARGEST_SCALE_IN_SMALL_SPACES}
      testID={text}
      style={[styles.statusText, { backgroundColor, color }, customStyle]}
    >
      {text}
    </ComponentByBrand>
  );
}

/**
 * `alignSelf` keeps the badge as narrow as its text, and `overflow` clips the ground to Nobix's
 * rounded corners. The brand's part comes last, so Nobix's horizontal padding of 14 replaces the
 * 10.
 */
const styles = StyleSheet.create({
  statusText: {
    alignSelf: 'flex-start',
    overflow: 'hidden',
    paddingVertical: 6,
    paddingHorizontal: 10,
    ...byBrand<TextStyle>({ [Nobix]: { ...asWritten, fontSize: 14, paddingHorizontal: 14, borderRadius: 15 } }, upper),
  },
});
