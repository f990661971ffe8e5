import { EPaymentType } from '@corvane/core/domain';
import type { ComponentType } from 'react';
import { Image } from 'react-native';
import { ECardNetworks } from '../../../../libs/corvane-native-payments/walletConstants';
import {
  AmexIcon,
  DiscoverIcon,
  GiftCardViewPng,
  MastercardIcon,
  VisaIcon,
} from '../../../assets/images/payment/pictures';
import { ApplePayIcon, GooglePayIcon } from '../../../assets/images/payment/walletMarks';
import { byBrand, isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { paymentTypesWithCardIssuer } from '../../../config/payment/paymentTypes';
import { getCardNetworkByCardType } from '../../../utils/payment/cardNetworks';

const SIZE = { width: 50, height: 30 };

const picture = (source: number) => () => <Image source={source} style={SIZE} resizeMode="contain" />;

const commonIcons = {
  [ECardNetworks.VISA]: picture(VisaIcon),
  [ECardNetworks.MASTERCARD]: picture(MastercardIcon),
  [EPaymentType.GIFT_CARD]: picture(GiftCardViewPng),
  [EPaymentType.GIFTCARD]: picture(GiftCardViewPng),
};

/** The keys are in capitals, such as "VISA". */
export const paymentSystemIcons = byBrand<Partial<Record<string, ComponentType>>>(
  {
    [BRAND_IDS.Nobix]: {
      ...commonIcons,
      [ECardNetworks.AMEX]: picture(AmexIcon),
      [ECardNetworks.DISCOVER]: picture(DiscoverIcon),
      [EPaymentType.APPLE]: ApplePayIcon,
      [EPaymentType.GOOGLE]: GooglePayIcon,
    },
  },
  commonIcons,
);

export function getPaymentSystemIcon(payment?: { paymentType?: string; cardIssuer?: string } | null) {
  const { paymentType = '', cardIssuer } = payment ?? {};
  const issuer = (isBrandIn(BRAND_IDS.Nobix) && getCardNetworkByCardType(cardIssuer)) || cardIssuer;
  const key = paymentTypesWithCardIssuer.includes(paymentType) ? issuer : paymentType;
  return paymentSystemIcons[key?.toUpperCase() ?? ''];
}
