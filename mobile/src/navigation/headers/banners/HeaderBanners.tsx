import type { RootState } from '@corvane/core';
import { Banner, type BannerProps } from '@corvane/ui-kit';
import { StyleSheet } from 'react-native';
import { DateTimeSubheader } from '../../../components/pickupTime/DateTimeSubheader';
import { ScheduledTimeLine } from '../../../components/pickupTime/ScheduledTimeLine';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { ALERT_BANNER_ENABLED } from '../../../config/features/home';
import {
  BRANDS_WITH_HEADER_TIMESLOTS,
  BRANDS_WITH_STORE_UNAVAILABLE_DUE_WORKING_HOURS_ALERT,
  STORE_CLOSED_FUTURE_ORDER,
} from '../../../config/features/hours';
import { EAppTabsRoutes } from '../../../config/navigation/routes';
import { useStoreBanner } from '../../../hooks/stores/useStoreBanner';
import { useTimeDependentSelector } from '../../../hooks/time/useTimeDependentValue';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { usesNextAvailableTimeslot } from '../../../store/listeners/checkout/usesNextAvailableTimeslot';
import { select } from '../../../store/select/select';
import { GlobalAlertBanner } from './GlobalAlertBanner';
import { UnavailableTimeBanner } from './UnavailableTimeBanner';

const { user, checkout, globalAlertBanner } = select;

const isStoreOutOfService = (state: RootState): boolean =>
  !!user.store(state) && user.isRestaurantClosedForOrders(state);

function hasTimesToChoose(state: RootState): boolean {
  if (usesNextAvailableTimeslot(state) && !checkout.nextAvailableTimeslot(state)) return false;
  return checkout.hasAvailableTimeForOrder(state) && !!user.addressLine1(state);
}

const BlackBanner = ({ text }: Pick<BannerProps, 'text'>) => (
  <Banner
    height="auto"
    backgroundColor="common.black"
    textColor="common.white"
    textAlign="center"
    text={text}
    style={styles.strip}
  />
);

/** The content system's (CMS) message for all customers. */
export function CmsAlertBanner() {
  const alert = useAppSelector(globalAlertBanner.globalAlertBannerState);
  if (!alert.showGlobalAlertBanner) return null;

  return (
    <GlobalAlertBanner
      primaryText={alert.text}
      isAlertBannerDismissible={alert.isDismissible}
      alertBannerBackgroundColor={alert.backgroundColor}
      alertBannerTextColor={alert.textColor}
    />
  );
}

/** Also says if the store doesn't deliver. */
export function WorkingHoursAlert({ hostRoute }: { hostRoute: string }) {
  const closedText = useTimeDependentSelector(user.closedNotice);
  const isOnlyForPickup = useTimeDependentSelector(user.closedReason) === 'noDelivery';
  if (!useTimeDependentSelector(isStoreOutOfService)) return null;

  return hostRoute === EAppTabsRoutes.BAG_STACK ? (
    <GlobalAlertBanner primaryText={closedText ?? t('navigation.timeSlotsBanned')} isAlertBannerDismissible={false} />
  ) : (
    <BlackBanner text={isOnlyForPickup ? closedText : t('banner.secondary')} />
  );
}

function TimeLine({ onOrderTypePress }: { onOrderTypePress: () => void }) {
  const isDelivery = useAppSelector(user.isDelivery);
  if (!useAppSelector(hasTimesToChoose)) return null;

  const orderType = isDelivery ? t('navigation.subheader.delivery') : t('navigation.subheader.pickup');
  return <DateTimeSubheader orderType={orderType} onOrderTypePress={onOrderTypePress} />;
}

type Props = {
  /** The stack whose header shows these banners, such as "BAG_STACK". */
  hostRoute: string;
  onOrderTypePress: () => void;
};

export function HeaderBanners({ hostRoute, onOrderTypePress }: Props) {
  const { showBanner, bannerText, shouldShowStoreClosedBanner, showNoTimeslotsBanner } = useStoreBanner();
  const isPastLastOrder = useTimeDependentSelector(checkout.isPastLastOrder);
  const isDelivery = useAppSelector(user.isDelivery);
  const tonightText = isDelivery ? t('banner.noMoreDeliveriesTonight') : t('banner.noMoreOrdersTonight');
  const futureOrdersText = isPastLastOrder ? tonightText : t('banner.storeClosedOnlyFutureOrders');
  const hasTimeLine = isBrandIn(BRANDS_WITH_HEADER_TIMESLOTS);

  return (
    <>
      {isBrandIn(ALERT_BANNER_ENABLED) && <CmsAlertBanner />}
      {showBanner && <BlackBanner text={bannerText} />}
      {isBrandIn(STORE_CLOSED_FUTURE_ORDER) && shouldShowStoreClosedBanner && <BlackBanner text={futureOrdersText} />}
      {isBrandIn(BRANDS_WITH_STORE_UNAVAILABLE_DUE_WORKING_HOURS_ALERT) && !showBanner && (
        <WorkingHoursAlert hostRoute={hostRoute} />
      )}
      {hasTimeLine && !showBanner && !showNoTimeslotsBanner && <TimeLine onOrderTypePress={onOrderTypePress} />}
      {!hasTimeLine && !showBanner && <ScheduledTimeLine />}
      {(hasTimeLine || isBrandIn(BRAND_IDS.Mervos)) && showNoTimeslotsBanner && <UnavailableTimeBanner />}
    </>
  );
}

const styles = StyleSheet.create({
  strip: { minHeight: 40, paddingHorizontal: 12, paddingVertical: 8 },
});
