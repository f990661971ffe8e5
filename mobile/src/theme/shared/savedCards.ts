/*
 * Supplies the icons, texts and styles with which the ui-kit shows saved payment cards. The
 * details part covers icon, digits and expiry, and the card part adds the surrounding box and its
 * actions.
 */
import { CARD_TYPE, type CreditCardDetailsProps, type CreditCardProps, type ThemeStyles } from '@corvane/ui-kit';
import type { ImageSourcePropType } from 'react-native';
import { AmexIcon, DiscoverIcon, MastercardIcon, VisaIcon } from '../../assets/images/payment/pictures';
import { BuildConfig } from '../../config/BuildConfig';
import { t } from '../../locales/t';
import { capitalized, upper } from '../textStyle';
import { centredRow } from './boxes';

/** By the card type in lower case. */
export const CARD_TYPE_ICONS: Partial<Record<string, ImageSourcePropType>> = {
  [CARD_TYPE.MASTERCARD]: MastercardIcon,
  [CARD_TYPE.VISA]: VisaIcon,
  [CARD_TYPE.DISCOVER]: DiscoverIcon,
  [CARD_TYPE.AMERICANEXPRESS]: AmexIcon,
};

/**
 * An undefined `isExpired` counts as not expired and gives the 'expiresAt' text.
 */
const renderExpirationMessage = (isExpired?: boolean) =>
  t(isExpired ? 'paymentMethods.expired' : 'paymentMethods.expiresAt');

/**
 * The icon map is partial: a card type without an entry gives undefined, not a fallback picture.
 */
export const creditCardDetailsProps: CreditCardDetailsProps = {
  renderExpirationMessage,
  cardIconsMap: CARD_TYPE_ICONS,
};

/**
 * The build flag is a string, so it is compared with 'true'. Any other value, 'TRUE' included,
 * turns default cards off.
 */
export const creditCardProps: CreditCardProps = {
  icon: 'trash',
  isDefaultCardEnabled: BuildConfig.FEATURE_DEFAULT_CARD_ENABLED === 'true',
  removeText: t('common.remove'),
  defaultText: t('paymentMethods.default'),
  makeDefaultText: t('paymentMethods.makeDefault'),
};

/**
 * `contain` fits a logo of any proportions into 48 by 30 without distortion.
 */
export const commonCreditCardDetailsTheme: ThemeStyles = {
  commonWrapper: { ...centredRow, flexWrap: 'wrap' },
  // The padding keeps browsers from cutting off the lower part of letters such as "g".
  nicknameText: { paddingBottom: 4, marginBottom: 8 },
  cardIcon: { height: 30, width: 48, maxWidth: 60, resizeMode: 'contain' },
  cardDigits: { marginLeft: 10 },
  cardDetailText: { color: 'common.black' },
};

/**
 * Rows may wrap, so `rowGap` keeps wrapped actions 12 apart.
 */
export const commonCreditCardTheme: ThemeStyles = {
  container: { backgroundColor: 'common.white', borderRadius: 6, shadow: 'cardShadow', padding: 20 },
  commonWrapper: { ...centredRow, flexWrap: 'wrap', gap: 4 },
  actionsWrapper: { justifyContent: 'space-between', rowGap: 12, marginTop: 16 },
  defaultWrapper: { backgroundColor: 'common.black', borderRadius: 27, paddingHorizontal: 12, paddingVertical: 3 },
  defaultText: { color: 'common.white', ...upper },
  actionButtonText: capitalized,
  actionButtonsSeparator: { width: 12 },
};
