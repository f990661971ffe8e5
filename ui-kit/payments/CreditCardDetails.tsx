/*
 * Draws the nickname, picture, number and expiry date of a saved card. The caller passes the
 * number and date as finished texts and decides whether the card is expired; nothing is checked
 * here. The expired flag picks the color and is passed to the function that supplies the message.
 * The card type picks a picture from the map, with a general icon when there is none.
 */
import { type ImageSourcePropType, View } from 'react-native';
import { DividedRow } from '../elements/DividedRow';
import { Image } from '../elements/Image';
import { LARGEST_SCALE_OF_NAMES, LargestTextScale } from '../elements/Text';
import { Icon } from '../icon/Icon';
import { definedOnly } from '../styles/definedOnly';
import type { StylesOf } from '../styles/Style';
import type { ColorToken } from '../theme/ThemeObject';
import { useColor } from '../theme/themeHooks';
import { defineStyles, useThemed } from '../theme/useThemed';
import { ParagraphSmall, Subheader1 } from '../typography/variants';

export enum ECreditCardDetailsComponents {
  CreditCardDetails = 'CreditCardDetails',
}

/**
 * The values are in lower case because the type is lowercased before it is looked up in
 * `cardIconsMap`.
 */
export enum CARD_TYPE {
  MASTERCARD = 'mastercard',
  VISA = 'visa',
  /** Any other type. The value is the name of the icon for such cards. */
  UNKNOWN = 'credit-card',
  DISCOVER = 'discover',
  /**
   * The whole word has to match. A card of type "amex" gets the general icon unless the map has an
   * entry for "amex" too.
   */
  AMERICANEXPRESS = 'americanexpress',
}

const DEFAULT_CREDIT_CARD_DETAILS_ICON_COLOR = 'common.black';
const DEFAULT_CREDIT_CARD_DETAILS_EXPIRED_COLOR = 'primary.main';
const DEFAULT_CREDIT_CARD_DETAILS_NON_EXPIRED_COLOR = 'grey.6';

/**
 * The entries are empty but needed: their keys are the parts that `styles` can address, such as
 * `divider`.
 */
const defaultStyles = defineStyles({
  nicknameText: {},
  commonWrapper: {},
  cardIcon: {},
  cardDetailText: {},
  cardDigits: {},
  divider: {},
});

export interface CreditCardDetailsProps {
  cardType?: string;
  nickname?: string;
  /**
   * Printed as given, so it must be shortened beforehand.
   */
  cardNumber?: string;
  expDateText?: string;
  isCardExpired?: boolean;
  /** Such as "Expires:". */
  renderExpirationMessage?: (isExpired: boolean) => string;
  /** By card type in lower case, such as `CARD_TYPE.VISA`. */
  cardIconsMap?: Partial<Record<string, ImageSourcePropType>>;
  /**
   * Colors only the general icon and has no effect on a picture from the map.
   */
  iconColor?: ColorToken;
  expiredColor?: ColorToken;
  nonExpiredColor?: ColorToken;
  styles?: StylesOf<typeof defaultStyles>;
}

/** Returns a fragment, so the parent element must set the layout. */
export function CreditCardDetails(ownProps: CreditCardDetailsProps) {
  const [props, styles] = useThemed(ECreditCardDetailsComponents.CreditCardDetails, ownProps, defaultStyles);
  const {
    cardType,
    nickname,
    cardNumber,
    expDateText = '',
    isCardExpired = false,
    renderExpirationMessage,
    cardIconsMap,
    iconColor = DEFAULT_CREDIT_CARD_DETAILS_ICON_COLOR,
    expiredColor = DEFAULT_CREDIT_CARD_DETAILS_EXPIRED_COLOR,
    nonExpiredColor = DEFAULT_CREDIT_CARD_DETAILS_NON_EXPIRED_COLOR,
  } = props;
  // The condition is inside the argument so that the hook runs once on each render, whichever
  // color is chosen. The message takes this color in both states, the date only when the card is
  // expired.
  const expiryColor = definedOnly({ color: useColor(isCardExpired ? expiredColor : nonExpiredColor) });
  // "VISA" finds the entry `visa`. A missing or empty type, a missing map and an unknown type all
  // give a falsy value, which leads to the general icon.
  const picture = cardType && cardIconsMap?.[cardType.toLowerCase()];

  // A missing nickname is drawn as a space, so the line still has a text to give it height. The
  // date starts with a space to part it from the message, as in "Expires: 05/27".
  return (
    <>
      <Subheader1 numberOfLines={1} testID="cardName" style={styles.nicknameText}>
        {nickname || ' '}
      </Subheader1>
      <LargestTextScale value={LARGEST_SCALE_OF_NAMES}>
        <DividedRow gap={8} dividerStyle={styles.divider}>
          <View style={styles.commonWrapper}>
            {picture ? (
              <Image source={picture} accessibilityLabel={cardType} testID="cardIcon" style={styles.cardIcon} />
            ) : (
              <Icon name={CARD_TYPE.UNKNOWN} size={30} color={iconColor} testID="cardIconUnknown" />
            )}
            <ParagraphSmall testID="cardNumber" style={[styles.cardDetailText, styles.cardDigits]}>
              {cardNumber}
            </ParagraphSmall>
          </View>
          <View style={styles.commonWrapper}>
            <ParagraphSmall testID="expiryLabel" style={[styles.cardDetailText, expiryColor]}>
              {renderExpirationMessage?.(isCardExpired)}
            </ParagraphSmall>
            <ParagraphSmall testID="expiryDate" style={[styles.cardDetailText, isCardExpired && expiryColor]}>
              {` ${expDateText}`}
            </ParagraphSmall>
          </View>
        </DividedRow>
      </LargestTextScale>
    </>
  );
}
