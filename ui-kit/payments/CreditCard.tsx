/*
 * Shows one saved card with links to make it the default, edit it or remove it. The short number,
 * the expiry text and the expired flag are worked out here and handed to `CreditCardDetails`,
 * which draws them. The same flag decides which links appear, so the look and the actions agree.
 * The links change nothing themselves but call the caller's callbacks.
 */
import { useState } from 'react';
import { View, type ViewProps } from 'react-native';
import { CardNameContext } from '../accessibility/CardNameContext';
import { HintLink, SecondaryLink } from '../buttons/namedButtons';
import { Icon } from '../icon/Icon';
import type { IconName } from '../icon/iconNames';
import type { StylesOf } from '../styles/Style';
import { defineStyles, useThemed } from '../theme/useThemed';
import { ParagraphSmallStrong } from '../typography/variants';
import { CreditCardDetails, type CreditCardDetailsProps } from './CreditCardDetails';
import { checkIsCardExpired, type ExpiryPart, formatCardNumber, formatExpiry } from './savedCards';

/**
 * The theme sets this component's props under this name, so a theme must change along with the
 * string.
 */
export enum ECreditCardComponents {
  CreditCard = 'CreditCard',
}

const defaultStyles = defineStyles({
  container: {},
  commonWrapper: {},
  actionsWrapper: {},
  defaultWrapper: {},
  defaultText: {},
  actionButtonText: {},
  actionButtonsSeparator: {},
});

/**
 * The remaining `View` props go to the outer element.
 */
export interface CreditCardProps extends Omit<ViewProps, 'children'> {
  /**
   * Expected in masked form, because the test IDs of the links contain it as given. For display,
   * "XXXXXXXXXXXX4242" loses its first half and the remaining X's become asterisks, which gives
   * "****4242".
   */
  maskedCardNumber?: string;
  cardType?: string;
  nickname?: string;
  /** The customer's default card. */
  preferred?: boolean;
  expiryMonth?: ExpiryPart;
  /**
   * A year below 100 counts within the current century, so 27 means 2027 when the card is shown in
   * 2027.
   */
  expiryYear?: ExpiryPart;
  /** If true, an expired card can't be edited or become the default card. */
  isCanBeExpired?: boolean;
  /**
   * Not enough by itself: the link also needs a card that is neither the default nor expired.
   */
  isDefaultCardEnabled?: boolean;
  /** Shows the edit link, whose text is `hintText`. */
  isShowHintLink?: boolean;
  /**
   * Shown in place of the "make default" link when `preferred` is set.
   */
  defaultText?: string;
  makeDefaultText?: string;
  hintText?: string;
  removeText?: string;
  /** The icon before the remove link. */
  icon?: IconName;
  onMakeDefault?: () => void;
  onEdit?: () => void;
  onRemove?: () => void;
  styles?: StylesOf<typeof defaultStyles>;
  /**
   * Kept apart from `styles`, because the details have style keys of their own.
   */
  creditCardDetailStyles?: CreditCardDetailsProps['styles'];
}

export function CreditCard(ownProps: CreditCardProps) {
  const [props, styles] = useThemed(ECreditCardComponents.CreditCard, ownProps, defaultStyles);
  const {
    maskedCardNumber = '',
    cardType,
    nickname,
    preferred,
    expiryMonth,
    expiryYear,
    isCanBeExpired = false,
    isDefaultCardEnabled,
    isShowHintLink,
    defaultText,
    makeDefaultText,
    hintText,
    removeText,
    icon,
    onMakeDefault,
    onEdit,
    onRemove,
    creditCardDetailStyles,
    style,
    ...rest
  } = props;
  // Held in state so that the date is taken once, on mounting, and each later render compares with
  // the same day.
  const [today] = useState(() => new Date());
  const cardNumber = formatCardNumber(maskedCardNumber);
  // Without `isCanBeExpired` the date isn't checked at all, so a card from 2020 keeps its links
  // and its normal color.
  const isExpired = isCanBeExpired && checkIsCardExpired(expiryMonth, expiryYear, today);

  // The context names the card for the links inside it, by nickname or, if that is empty, by type
  // and number, such as "visa ****4242". The plain `View` stays even without a link, so the row of
  // actions has two children in each case. Removing has no condition, so an expired card can still
  // be removed.
  return (
    <View {...rest} style={[styles.container, style]}>
      <CreditCardDetails
        cardType={cardType}
        nickname={nickname}
        cardNumber={cardNumber}
        expDateText={formatExpiry(expiryMonth, expiryYear)}
        isCardExpired={isExpired}
        styles={creditCardDetailStyles}
      />
      <CardNameContext value={nickname || `${cardType} ${cardNumber}`}>
        <View style={[styles.commonWrapper, styles.actionsWrapper]}>
          {preferred ? (
            <View testID="defaultLabel" style={styles.defaultWrapper}>
              <ParagraphSmallStrong style={styles.defaultText}>{defaultText}</ParagraphSmallStrong>
            </View>
          ) : (
            <View>
              {isDefaultCardEnabled && !isExpired && (
                <SecondaryLink
                  text={makeDefaultText}
                  testID={`makeDefaultButton - ${maskedCardNumber}`}
                  onPress={() => onMakeDefault?.()}
                />
              )}
            </View>
          )}
          <View style={styles.commonWrapper}>
            {isShowHintLink && !isExpired && (
              <>
                <Icon name="edit" size={14} color="common.black" />
                <HintLink
                  text={hintText}
                  testID={`editCardButton - ${maskedCardNumber}`}
                  onPress={() => onEdit?.()}
                  textStyle={styles.actionButtonText}
                />
              </>
            )}
            <View style={styles.actionButtonsSeparator} />
            {icon ? <Icon name={icon} size={14} color="common.black" /> : null}
            <HintLink
              text={removeText}
              testID={`removeCardButton - ${maskedCardNumber}`}
              onPress={() => onRemove?.()}
              textStyle={styles.actionButtonText}
            />
          </View>
        </View>
      </CardNameContext>
    </View>
  );
}
