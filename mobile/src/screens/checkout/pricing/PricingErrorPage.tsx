import { type CallError, CheckoutErrorCode, textAt } from '@corvane/core';
import { getStorePhoneNumberFormatted } from '@corvane/format';
import { ErrorPage } from '@corvane/ui-kit';
import { EmptyContainer } from '../../../assets/images/brandImages';
import { isBrandIn } from '../../../config/brand';
import { ERROR_PAGE_WITH_PHONE_ENABLED, ERROR_PAGE_WITHOUT_PHONE_ENABLED } from '../../../config/features/checkout';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { TallyGenericErrorPage } from './TallyGenericErrorPage';

type Props = { error?: Partial<CallError>; onRetry: () => void };

/** Stands in place of the sections when the back end has not priced the bag. */
export function PricingErrorPage({ error, onRetry }: Props) {
  const maxAmount = useAppSelector(select.user.maxOrderTotalAmount);
  const phoneNumber = getStorePhoneNumberFormatted(useAppSelector(select.user.storeContactDetails)?.phone);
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
  if (isBrandIn(ERROR_PAGE_WITH_PHONE_ENABLED)) return <TallyGenericErrorPage {...page} />;
  return isBrandIn(ERROR_PAGE_WITHOUT_PHONE_ENABLED) ? (
    <ErrorPage {...page} subtitle={t('checkout.genericError')} onPressLink={onRetry} />
  ) : null;
}
