import { getPromoCodeText } from '@corvane/core';
import { ConfirmationModal, Text } from '@corvane/ui-kit';
import { useState } from 'react';
import type { TextStyle } from 'react-native';
import { byBrand } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { useOpenMissingDealItems } from '../../../hooks/deals/useOpenMissingDealItems';
import { useSuggestedStep } from '../../../hooks/deals/useSuggestedStep';
import { RichText } from '../../../locales/RichText';
import { t } from '../../../locales/t';
import { slices } from '../../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { palette } from '../../../theme/colors/palette';
import { capitalized, font } from '../../../theme/textStyle';
import { openBag } from '../../../utils/navigation/openTab';
import { useCloseAlert } from './useCloseAlert';

const CASES = {
  location: {
    testID: 'dealsLocationAlertModal',
    promoCodeText: 'bag.dealAlertModal.locationPromoCodeDescription',
    rewardText: 'bag.dealAlertModal.locationDescription',
    cancelText: 'bag.dealAlertModal.goBack',
  },
  hours: {
    testID: 'dealsHoursAlertModal',
    promoCodeText: 'bag.dealAlertModal.notYetDescription',
    rewardText: 'bag.dealAlertModal.notYetDescription',
    cancelText: 'bag.dealAlertModal.goBack',
  },
  requirements: {
    testID: 'dealsAlertModal',
    promoCodeText: 'bag.dealAlertModal.description',
    rewardText: 'bag.dealAlertModal.descriptionReward',
    cancelText: 'bag.dealAlertModal.cancelButtonText',
  },
} as const;

function useDealInQuestion() {
  const offer = useAppSelector((state) => select.bag.appliedDiscounts(state).at(0));
  const promoCode = useAppSelector(select.bag.appliedPromoCode);
  const isPromoCode = useAppSelector(select.bag.isPromoCodeApplied);
  const appliesHere = useAppSelector(select.bag.isDealLocationApplicable);
  const time = useAppSelector((state) => select.bag.getDealAlert(state, offer?.id).time);
  const offerName = (isPromoCode ? getPromoCodeText(promoCode) : offer?.name) ?? '';
  // Keep these values, because the confirm button removes the deal while the alert is still visible.
  const [deal] = useState({ offer, offerName, isPromoCode, appliesHere, time });
  return deal;
}

/** Warns that the applied deal gives no discount on this order. */
export function DealsAlertModal({ route: { params } }: ScreenProps<'DEALS_ALERT'>) {
  const dispatch = useAppDispatch();
  const close = useCloseAlert();
  const { offer, offerName, isPromoCode, appliesHere, time } = useDealInQuestion();
  const openMissingItems = useOpenMissingDealItems(offer);
  useSuggestedStep(offer?.id, { closesScreen: true });
  const lacksItems = appliesHere && !time;
  const notHereOrNotNow = appliesHere ? CASES.hours : CASES.location;
  const shown = lacksItems ? CASES.requirements : notHereOrNotNow;

  function checkOutAnyway() {
    // The customer has chosen to order without the deal, and can use the deal later.
    if (offer) dispatch(slices.bag.actions.removeOfferFromBagAction(offer.id));
    params?.handleCheckout?.();
  }

  return (
    <ConfirmationModal
      testID={shown.testID}
      subtitle={t('bag.dealAlertModal.subtitle')}
      title={t('bag.dealAlertModal.title')}
      description={
        <RichText
          textKey={isPromoCode ? shown.promoCodeText : shown.rewardText}
          values={{ offerName, time }}
          components={{ bold: <Text style={offerNameStyle} /> }}
        />
      }
      cancelButtonText={t(shown.cancelText)}
      confirmButtonText={t('bag.dealAlertModal.confirmButtonText')}
      onRequestClose={() => close(openBag)}
      onPressCancel={() => close(lacksItems ? openMissingItems : openBag)}
      onPressConfirm={() => close(checkOutAnyway)}
    />
  );
}

const offerNameStyle = byBrand<TextStyle>(
  { [BRAND_IDS.Nobix]: { ...font('link'), ...capitalized, color: palette.common.black } },
  font('link'),
);
