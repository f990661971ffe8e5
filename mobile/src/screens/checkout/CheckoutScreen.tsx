import { Divider, Loader, LoadingOverlay, useFirstFew, useMoveToastsToTop } from '@corvane/ui-kit';
import { type ComponentType, Fragment } from 'react';
import { FormProvider } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { HappyHourNotice } from '../../components/notices/HappyHourNotice';
import { Screen } from '../../components/screen/Screen';
import { isBrandIn } from '../../config/brand';
import { CheckoutComponentNames } from '../../config/constants/checkout';
import { CHECKOUT_NOBIX_ONLY_FEATURE, CHECKOUT_TOP_DIVIDER_ENABLED } from '../../config/features/checkout';
import type { ScreenProps } from '../../config/navigation/routeParams';
import { useCheckoutHeaders, useCheckoutReorder } from '../../hooks/experiments/checkoutExperiments';
import { useRefreshStoresData } from '../../hooks/location/storeSearch';
import { t } from '../../locales/t';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { FutureOrderNotice, TopBanners } from './CheckoutBanners';
import { CheckoutHeader } from './CheckoutHeader';
import { checkoutStyles } from './checkoutStyles';
import type { CheckoutSectionProps } from './checkoutTypes';
import { useCheckoutForm } from './customer/useCheckoutForm';
import { CheckoutLocation } from './location/CheckoutLocation';
import { PayButtons } from './payments/paySection/PayButtons';
import { PricingErrorPage } from './pricing/PricingErrorPage';
import { useNewTotalNotice, useReturnToBagOnProblem } from './pricing/pricingOutcome';
import { useCheckoutPricing } from './pricing/useCheckoutPricing';
import { CustomerInfo } from './sections/CustomerInfo';
import { ReviewSection } from './sections/ReviewSection';
import { PickupInfo } from './time/PickupInfo';
import { TimeProblem } from './time/TimeProblem';
import { useCheckoutTime } from './time/useCheckoutTime';
import { useControlCheckoutClosing } from './useControlCheckoutClosing';

const SECTIONS: Record<CheckoutComponentNames, ComponentType<CheckoutSectionProps>> = {
  [CheckoutComponentNames.PICKUP_INFO]: PlaceAndTimeSection,
  [CheckoutComponentNames.CUSTOMER_INFO]: CustomerInfo,
  [CheckoutComponentNames.REVIEW_DETAILS]: ReviewSection,
  [CheckoutComponentNames.PAYMENT_PAGE]: PaymentSection,
};

const SECTIONS_IN_SIGHT = 1;

const stepLabel = (step: number) => (isBrandIn(CHECKOUT_NOBIX_ONLY_FEATURE) ? `${step}. ` : `${step}`);

function PlaceAndTimeSection({ order, time }: CheckoutSectionProps) {
  return (
    <>
      <CheckoutLocation />
      {isBrandIn(CHECKOUT_TOP_DIVIDER_ENABLED) ? (
        <Divider color="grey.4" style={[checkoutStyles.divider, styles.divider]} />
      ) : null}
      <PickupInfo order={order} time={time} />
    </>
  );
}

function PaymentSection({ order, time, isPriced }: CheckoutSectionProps) {
  const titles = useCheckoutHeaders();

  return (
    <View style={checkoutStyles.section}>
      <CheckoutHeader order={order} text={titles.paymentInfoByOptimizely} />
      {/* Repeat the problem here, because the time section may be out of view when the customer wants to pay. */}
      {time.problem ? (
        <View style={styles.timeProblem}>
          <TimeProblem time={time} />
        </View>
      ) : null}
      <PayButtons isPriced={isPriced} hasTime={!time.problem} />
    </View>
  );
}

export function CheckoutScreen({ route }: ScreenProps<'CHECKOUT'>) {
  const form = useCheckoutForm();
  const pricing = useCheckoutPricing();
  const time = useCheckoutTime(pricing, route.params?.showAsapTime);
  const showsPleaseWait = useAppSelector(select.order.showsPleaseWait);
  const sections = useCheckoutReorder()
    .map(({ sectionName }) => sectionName)
    .filter((name) => name in SECTIONS);
  const shownSections = useFirstFew(sections, SECTIONS_IN_SIGHT);
  useReturnToBagOnProblem(pricing);
  useNewTotalNotice(pricing);
  useControlCheckoutClosing();
  // At the bottom, a toast could cover the pay buttons and take a press that is meant for them.
  useMoveToastsToTop();
  useRefreshStoresData();

  return (
    <View style={styles.screen}>
      <Screen
        // Keep the banners visible while the page scrolls, because they can show errors.
        top={<TopBanners isTimeUnavailable={time.isUnavailable} />}
        scroll={!pricing.showsErrorPage && { showsVerticalScrollIndicator: false, scrollEnabled: !showsPleaseWait }}
      >
        {pricing.showsErrorPage ? (
          <PricingErrorPage error={pricing.error} onRetry={pricing.priceAgain} />
        ) : (
          <>
            <FutureOrderNotice />
            <HappyHourNotice />
            <FormProvider {...form}>
              {shownSections.map((name, index) => {
                const Section = SECTIONS[name];
                return (
                  <Fragment key={name}>
                    {index > 0 ? <Divider color="grey.4" style={checkoutStyles.divider} /> : null}
                    <Section order={stepLabel(index + 1)} time={time} isPriced={pricing.isPriced} />
                  </Fragment>
                );
              })}
            </FormProvider>
          </>
        )}
      </Screen>
      <Loader isActive={pricing.showsLoader} />
      <LoadingOverlay
        isActive={showsPleaseWait}
        title={t('checkout.pleaseWait')}
        subtitle={t('checkout.orderProcessing')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, minHeight: 0 },
  divider: { marginTop: 24 },
  timeProblem: { marginBottom: 16 },
});
