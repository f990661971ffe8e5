import { ConfirmationModal, type ConfirmationModalProps } from '@corvane/ui-kit';
import { logClosePromoModal, logCTAPromoModalEvent } from '../../../analytics/events/modals';
import { byBrand } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { slices } from '../../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { colors } from '../../../theme/colors/colors';
import { centred, font, size, upper } from '../../../theme/textStyle';
import { getPromoAlertName } from './openPromoAlert';
import { useCloseAlert } from './useCloseAlert';

/** Despite the name, also for rewards, and for other reasons than expiration. */
export function PromoCodeExpirationAlert({ route: { params } }: ScreenProps<'APPLIED_PROMO_EXPIRED_ALERT'>) {
  const { dealTitle, dealSubTitle, description, cancelButtonText, confirmButtonText } = params;
  const dispatch = useAppDispatch();
  const close = useCloseAlert();
  const promoCode = useAppSelector(select.bag.appliedPromoCode);
  const modalName = getPromoAlertName(params);

  function cancel() {
    params.handleAddMore?.();
    logCTAPromoModalEvent(modalName, cancelButtonText.toUpperCase());
  }

  function confirm() {
    const offer = promoCode ?? params.redeemedReward;
    if (offer) dispatch(slices.bag.actions.removeOfferFromBagAction(offer.id));
    params.handleCheckout();
    logCTAPromoModalEvent(modalName, confirmButtonText.toUpperCase());
  }

  return (
    <ConfirmationModal
      testID="expiredPromocodeAlertModal"
      subtitle={dealSubTitle}
      title={dealTitle}
      description={description}
      cancelButtonText={cancelButtonText}
      confirmButtonText={confirmButtonText}
      onPressCancel={() => close(cancel)}
      onPressConfirm={() => close(confirm)}
      onRequestClose={() => close(() => logClosePromoModal(modalName))}
      styles={styles}
    />
  );
}

const styles = byBrand<ConfirmationModalProps['styles']>(
  {
    [BRAND_IDS.ZAQ]: {
      title: { ...centred, ...upper },
      subtitle: { ...font('subheader'), ...size(18), ...centred, ...upper, color: colors.modalSubtitleDeal },
      description: { ...font('hint'), ...size(14, 18), ...centred, color: colors.primaryBlack },
    },
    [BRAND_IDS.Nobix]: {},
  },
  { buttonsContainer: { marginBottom: 20 } },
);
