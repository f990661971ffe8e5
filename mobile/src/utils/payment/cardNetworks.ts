import { os } from '@corvane/platform';
import { EAppSupportedPaymentSystems } from '../../../libs/corvane-native-payments/applePayConstants';
import { ECardDisplayNames, ECardNetworks } from '../../../libs/corvane-native-payments/walletConstants';
import { byBrand } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';

const { DISCOVER, JCB, AMEX, MASTERCARD, VISA } = ECardNetworks;

const walletNetworks = byBrand(
  { [BRAND_IDS.Nobix]: [DISCOVER, JCB, AMEX, MASTERCARD, VISA] },
  os === 'ios' ? [AMEX, MASTERCARD, VISA] : [JCB, AMEX, MASTERCARD, VISA],
);

/** Apple Pay and Google Pay use different names for the card networks. */
export const ALLOWED_CARD_NETWORKS: readonly (ECardNetworks | EAppSupportedPaymentSystems)[] =
  os === 'ios' ? walletNetworks.map((network) => EAppSupportedPaymentSystems[network]) : walletNetworks;

const NETWORK_BY_CARD_TYPE: Partial<Record<string, ECardNetworks>> = {
  VISA,
  MASTERCARD,
  [ECardDisplayNames.AMERICANEXPRESS]: AMEX,
  DISCOVER,
  JCB,
};

/** A card type is, for example, "AmericanExpress". */
export const getCardNetworkByCardType = (cardType?: string | null) =>
  NETWORK_BY_CARD_TYPE[cardType?.toUpperCase() ?? ''];
