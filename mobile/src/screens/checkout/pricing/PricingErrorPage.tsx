import { type CallError, CheckoutErrorCode, ECustomErrorMessage, failedWithoutResponse, textAt } from '@corvane/core';
import { getPhoneNumberExtracted, getStorePhoneNumberFormatted, roundPriceToString } from '@corvane/format';
import {
  callNumber,
  ErrorPage,
  getInlineLinkProps,
  Paragraph,
  PrimaryButton,
  PrimaryLink,
  Text,
} from '@corvane/ui-kit';
import { StyleSheet } from 'react-native';
import { LoadErrorPage } from '../../../components/errors/LoadErrorPage';
import { OrderOfflinePage } from '../../../components/errors/OrderOfflinePage';
import { isBrandIn } from '../../../config/brand';
import { ERROR_PAGE_WITH_PHONE_ENABLED } from '../../../config/features/checkout';
import { goBack } from '../../../config/navigation/navigationRef';
import { useReloadOnReturn } from '../../../hooks/app/useReloadOnReturn';
import { useClosedStoreAction } from '../../../hooks/stores/useClosedStoreAction';
import { useTimeDependentSelector } from '../../../hooks/time/useTimeDependentValue';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { openBag } from '../../../utils/navigation/openTab';
import { closedReasonText } from '../../../utils/stores/closedReasonText';
import { openStoreList } from '../../../utils/stores/openLocations';

function chooseAnotherStore(): void {
  goBack();
  openStoreList();
}

function TallyGenericErrorPage({ title, onRetry }: { title: string; onRetry: () => void }) {
  const phone = useAppSelector(select.user.storeContactDetails)?.phone;
  useReloadOnReturn(onRetry);

  function call() {
    const digits = getPhoneNumberExtracted(phone);
    if (digits) void callNumber(digits);
  }

  return (
    <ErrorPage title={title} onPressLink={onRetry} buttonComponent={PrimaryButton}>
      <Paragraph style={styles.paragraph}>
        {phone ? (
          <>
            {t('checkout.genericErrorStart')}
            <Text {...getInlineLinkProps(call)} style={styles.link}>
              {getStorePhoneNumberFormatted(phone)}
            </Text>
            {t('checkout.genericErrorOr')}
          </>
        ) : (
          t('checkout.genericErrorStartMissingPhone')
        )}
        <Text {...getInlineLinkProps(chooseAnotherStore)} style={styles.link}>
          {t('checkout.genericErrorEnd')}
        </Text>
      </Paragraph>
    </ErrorPage>
  );
}

type Props = { error?: Partial<CallError>; onRetry: () => void };

/** Shown after most errors of a price request. For the exceptions, see `showsErrorPage` in `useCheckoutPricing`. */
export function PricingErrorPage({ error, onRetry }: Props) {
  const maxAmount = useAppSelector(select.user.maxOrderTotalAmount);
  const phoneNumber = getStorePhoneNumberFormatted(useAppSelector(select.user.storeContactDetails)?.phone);
  const whyClosed = useTimeDependentSelector(select.user.closedReason);
  const wayToOrder = useClosedStoreAction(whyClosed, { onPress: chooseAnotherStore });
  const canContinueAsGuest = useAppSelector(select.user.canContinueAsGuest);
  const title = t('checkout.error');
  const toBag = { retryText: t('bag.backToBag'), onPressLink: openBag };

  if (error?.meta?.offerValidationError) {
    return <ErrorPage {...toBag} title={t('checkout.offerErrorTitle')} subtitle={t('checkout.offerErrorBody')} />;
  }
  if (textAt(error?.data, 'code') === CheckoutErrorCode.MAX_AMOUNT_ERROR_CODE) {
    const subtitle = maxAmount
      ? t('checkout.maxOrderAmountError', { maxAmount: roundPriceToString(maxAmount).replace('.00', ''), phoneNumber })
      : t('checkout.maxOrderAmountErrorWithoutMaxAmount', { phoneNumber });
    return <ErrorPage {...toBag} title={title} subtitle={subtitle} />;
  }
  const exceededLimitText = textAt(error?.meta?.tallyMaxValueValidationErrors?.[0], 'message');
  if (exceededLimitText) return <ErrorPage {...toBag} title={title} subtitle={exceededLimitText} />;
  if (whyClosed) {
    const status = whyClosed === 'noDelivery' ? t('closedRestaurant.pickupOnly') : t('storesList.closedStore');
    return (
      <ErrorPage
        title={status}
        subtitle={closedReasonText(whyClosed)}
        retryText={wayToOrder.text}
        onPressLink={wayToOrder.onPress}
      />
    );
  }
  if (failedWithoutResponse(error)) return <OrderOfflinePage onRetry={onRetry} />;
  if (error?.error === ECustomErrorMessage.PROMO_CODE_API_ERROR) {
    const backToBag = <PrimaryLink text={t('bag.backToBag')} onPress={openBag} style={styles.backToBag} />;
    return (
      <LoadErrorPage title={title} subtitle={t('checkout.promoCodeUnchecked')} onRetry={onRetry} footer={backToBag} />
    );
  }
  // Only `LoadErrorPage` offers to continue as a guest.
  if (canContinueAsGuest || !isBrandIn(ERROR_PAGE_WITH_PHONE_ENABLED)) {
    return <LoadErrorPage title={title} subtitle={t('checkout.genericError')} onRetry={onRetry} />;
  }
  return <TallyGenericErrorPage title={title} onRetry={onRetry} />;
}

const styles = StyleSheet.create({
  backToBag: { marginTop: 28 },
  paragraph: { marginHorizontal: 20, lineHeight: 20, textAlign: 'center' },
  link: { fontSize: 15, textDecorationLine: 'underline' },
});
