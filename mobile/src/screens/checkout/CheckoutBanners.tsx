/*
 * Draws the notices that checkout shows around its sections. The small notices read the store
 * themselves and return null when they have nothing to say, so `TopBanners` can stack them without
 * conditions of its own. Only `isTimeUnavailable` comes in from the parent. `FutureOrderNotice` is
 * separate and combines the opening state, the reason why checkout is unavailable and the last
 * order time into one banner.
 */
import { Banner, Icon, ParagraphSmallStrong } from '@corvane/ui-kit';
import { StyleSheet } from 'react-native';
import { NoticeStrip } from '../../components/notices/NoticeStrip';
import { isBrandIn } from '../../config/brand';
import { SCREEN_HORIZONTAL_PADDING } from '../../config/constants/layout';
import { CHECKOUT_STORE_INFO_ALERT_ENABLED } from '../../config/features/checkout';
import { ALERT_BANNER_ENABLED } from '../../config/features/home';
import { BRANDS_WITH_ASAP_TIMESLOTS, CHECKOUT_FUTURE_ORDER_NOTIFICATION } from '../../config/features/hours';
import { EReason, useIsCheckoutAvailable } from '../../hooks/stores/useIsCheckoutAvailable';
import { useTimeDependentSelector } from '../../hooks/time/useTimeDependentValue';
import { t } from '../../locales/t';
import { CmsAlertBanner } from '../../navigation/headers/banners/HeaderBanners';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { palette } from '../../theme/colors/palette';
import { recipeNotesOf } from '../../utils/bag/recipeNotes';

const BANNER_HEIGHT = 100;

/** Repeats the bag's notes, because the customer may have changed the restaurant in checkout. */
function DishNotices() {
  // These entries come per bag line, so two burgers that lack the same topping give the same
  // sentence twice.
  const soldOut = useAppSelector(select.order.soldOutExtrasByLine);
  const lines = useAppSelector(select.bag.validBagItems);
  const products = useAppSelector(select.menu.products);
  const itemGroups = useAppSelector(select.menu.itemGroups);
  // Sold-out extras come before recipe notes. A recipe note gets the dish's name in front, because
  // the note alone wouldn't tell which line it belongs to.
  const notes = [
    ...soldOut.map(({ dish, names }) => t('checkout.extrasSoldOut', { dish, names: names.join(', ') })),
    ...lines.flatMap((line) =>
      recipeNotesOf(line, { products, itemGroups }).map(
        (note) => `${products[line.productId]?.displayName ?? ''}: ${note}`,
      ),
    ),
  ];
  // The set drops repeated sentences and keeps the order in which they first occur. Two equal
  // notes and a different one thus give two rows of text, and an empty list gives no strip at all.
  return notes.length > 0 ? <NoticeStrip text={[...new Set(notes)].join('\n')} /> : null;
}

function DealNotGrantedNotice() {
  // A deal without a name gives no notice, because the sentence is built around the name.
  const deal = useAppSelector(select.tally.dealWithoutDiscount);
  return deal?.name ? <NoticeStrip text={t('checkout.dealNotGranted', { name: deal.name })} /> : null;
}

function PickupOptionNotice() {
  const name = useAppSelector(select.checkout.unavailablePickupOption);
  return name ? <NoticeStrip text={t('checkout.pickupOptionNotOffered', { name })} /> : null;
}

/** Also shown above the error page that can replace checkout's sections. */
export function TopBanners({ isTimeUnavailable }: { isTimeUnavailable: boolean }) {
  // Read before the brand is checked, because hooks must run in the same order at each render.
  const showsAlert = useAppSelector(select.globalAlertBanner.isShownOnCheckout);
  return (
    <>
      {isBrandIn(ALERT_BANNER_ENABLED) && showsAlert ? <CmsAlertBanner /> : null}
      {isBrandIn(CHECKOUT_STORE_INFO_ALERT_ENABLED) && isTimeUnavailable ? (
        <Banner backgroundColor="common.accent" style={styles.banner}>
          <Icon name="informational" size={18} color={palette.common.white} />
          <ParagraphSmallStrong role="alert" style={styles.alertText}>
            {t('storesList.StoreCloseBannerText')}
          </ParagraphSmallStrong>
        </Banner>
      ) : null}
      <PickupOptionNotice />
      <DishNotices />
      <DealNotGrantedNotice />
    </>
  );
}

/** Shown if the restaurant takes the order, but can't prepare it now. */
export function FutureOrderNotice() {
  const isDelivery = useAppSelector(select.user.isDelivery);
  const { reason } = useIsCheckoutAvailable();
  // Closed for orders and unable to prepare now are different states. If the restaurant is closed
  // for orders, `isForLater` is false even when the reason is `storeUnavailable`, so the banner
  // doesn't promise a later order.
  const takesOrders = !useTimeDependentSelector(select.user.isRestaurantClosedForOrders);
  const isForLater = takesOrders && reason === EReason.storeUnavailable;
  const isPastLastOrder = useTimeDependentSelector(select.checkout.isPastLastOrder);
  // This return has to stay below the hooks above, or their number would change between renders.
  if (!isBrandIn(CHECKOUT_FUTURE_ORDER_NOTIFICATION) || !isForLater) return null;

  const isDark = isBrandIn(BRANDS_WITH_ASAP_TIMESLOTS);
  // Used only before the last order time. After that, the text for tonight replaces it for both
  // pickup and delivery.
  const closedText = isDelivery ? t('checkout.futureOrderBannerDelivery') : t('checkout.futureOrderBanner');
  return (
    <Banner
      height={BANNER_HEIGHT}
      text={isPastLastOrder ? t('checkout.futureOrderBannerTonight') : closedText}
      backgroundColor={isDark ? 'common.black' : 'primary.main'}
      textColor={isDark ? 'common.white' : 'common.black'}
      style={styles.banner}
    />
  );
}

const styles = StyleSheet.create({
  banner: { gap: 8, paddingHorizontal: SCREEN_HORIZONTAL_PADDING },
  alertText: { fontSize: 14, color: palette.common.white },
});
