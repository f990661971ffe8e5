import { type CallError, CheckoutErrorCode, textAt } from '@corvane/core';
import { getStorePhoneNumberFormatted } from '@corvane/format';
import { ErrorPage } from '@corvane/ui-kit';
import { EmptyContainer } from '../../../assets/images/brandImages';
import { isBrandIn } from '../../../config/brand';
import { ERROR_PAGE_WITH_PHONE_ENABLED, ERROR_PAGE_WITHOUT_PHONE_ENABLED } from '../../../config/features/checkout';
import { useSelectorAsTimePasses } from '../../../hooks/time/useAsTimePasses';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { whyClosedText } from '../../../utils/stores/whyClosedText';
import { chooseAnotherStore, TallyGenericErrorPage } from './TallyGenericErrorPage';

type Props = { error?: Partial<CallError>; onRetry: () => void };

/** Stands in place of the sections when the back end has not priced the bag. */
export function PricingErrorPage({ error, onRetry }: Props) {
  const maxAmount = useAppSelector(select.user.maxOrderTotalAmount);
  const phoneNumber = getStorePhoneNumberFormatted(useAppSelector(select.user.storeContactDetails)?.phone);
  const whyClosed = useSelectorAsTimePasses(select.user.whyNoOrders);
  const page = { title: t('checkout.error'), emptyImageSource: EmptyContainer };

  if (error?.meta?.offerValidationError) {
    return <ErrorPage {...page} title={t('checkout.offerErrorTitle')} subtitle={t('checkout.offerErrorBody')} />;
  }
  if (textAt(error?.data, 'code') === CheckoutErrorCode.MAX_AMOUNT_ERROR_CODE) {
    const subtitle = maxAmount
      ? t('checkout.maxOrderAmountError', { maxAmount, phoneNumber })
      : t('checkout.maxOrderAmountErrorWithoutMaxAmount', { phoneNumber });
    return <ErrorPage {...page} subtitle={subtitle} />;
  }
  if (whyClosed) {
    const another = { retryText: t('closedRestaurant.chooseAnother'), onPressLink: chooseAnotherStore };
    return <ErrorPage {...page} {...another} title={t('storesList.closedStore')} subtitle={whyClosedText(whyClosed)} />;
  }
  if (isBrandIn(ERROR_PAGE_WITH_PHONE_ENABLED)) return <TallyGenericErrorPage {...page} onPressLink={onRetry} />;
  return isBrandIn(ERROR_PAGE_WITHOUT_PHONE_ENABLED) ? (
    <ErrorPage {...page} subtitle={t('checkout.genericError')} onPressLink={onRetry} />
  ) : null;
}
