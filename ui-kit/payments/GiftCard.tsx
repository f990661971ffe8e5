/*
 * Shows one gift card with its masked number, its balance if known, and a single link. The balance
 * decides what that link does: at exactly 0 it removes the card, otherwise it edits it. The number
 * is masked once, and the masked form serves as the visible text, in the test IDs and as the
 * card's name when it has no nickname.
 */
import { getMaskedLongNameForCard, inDollars } from '@corvane/format';
import { type ImageSourcePropType, View, type ViewProps } from 'react-native';
import { CardNameContext } from '../accessibility/CardNameContext';
import { UtilityLink } from '../buttons/namedButtons';
import { DividedRow } from '../elements/DividedRow';
import { Image } from '../elements/Image';
import { LARGEST_SCALE_OF_NAMES, LargestTextScale } from '../elements/Text';
import { Icon } from '../icon/Icon';
import type { StylesOf } from '../styles/Style';
import type { ColorToken } from '../theme/ThemeObject';
import { defineStyles, useThemed } from '../theme/useThemed';
import { ParagraphSmall, Subheader1 } from '../typography/variants';

export enum EGiftCardComponents {
  GiftCard = 'GiftCard',
}

const GIFT_CARD_DEFAULT_ICON_SIZE = 14;
const GIFT_CARD_DEFAULT_ICON_COLOR = 'common.black';

const defaultStyles = defineStyles({
  container: {
    gap: 15,
    paddingHorizontal: 20,
    paddingVertical: 20,
    borderWidth: 1,
    borderColor: 'grey.4',
    borderRadius: 6,
  },
  cardDetails: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  img: { width: 48, height: 30 },
  divider: {},
  buttonWrapper: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-end' },
  action: { marginLeft: 5 },
  actionTxt: { lineHeight: 16, color: 'common.black' },
});

/**
 * Other `View` props, including a `testID` that replaces the default one, go to the outer element.
 */
export interface GiftCardProps extends Omit<ViewProps, 'children'> {
  /**
   * Cut to one line when shown. If empty, a space keeps the line, and the masked number names the
   * card for the link.
   */
  nickname?: string;
  /** Shown only in its masked form. */
  cardNumber: string;
  /** `undefined` if unknown. Only a card with a balance of 0 can be removed. */
  balance?: number;
  onEdit?: () => void;
  onRemove?: () => void;
  /**
   * Also the link's text when the balance is unknown.
   */
  labelPositiveBalance?: string;
  labelZeroBalance?: string;
  /**
   * Always drawn through `Image`, without a fallback icon as for credit cards.
   */
  source?: ImageSourcePropType;
  iconSize?: number;
  iconColor?: ColorToken;
  styles?: StylesOf<typeof defaultStyles>;
}

export function GiftCard(ownProps: GiftCardProps) {
  const [props, styles] = useThemed(EGiftCardComponents.GiftCard, ownProps, defaultStyles);
  // `cardNumber` is taken out here so that the full number doesn't reach the `View` with `rest`.
  const {
    nickname,
    cardNumber,
    balance,
    onEdit,
    onRemove,
    labelPositiveBalance,
    labelZeroBalance,
    source,
    iconSize = GIFT_CARD_DEFAULT_ICON_SIZE,
    iconColor = GIFT_CARD_DEFAULT_ICON_COLOR,
    style,
    ...rest
  } = props;
  // Masked, because browsers include test ids in the page.
  const maskedNumber = getMaskedLongNameForCard(cardNumber);
  // Icon, label, callback and test ID are chosen together so that they can't disagree. The strict
  // comparison matters: 0 gives the trash icon and `onRemove`, while 12.5 and `undefined` both
  // give the edit icon and `onEdit`. `as const` keeps the icon names as literal types, which
  // `Icon` can check.
  const action =
    balance === 0
      ? { glyph: 'trash_nobix' as const, label: labelZeroBalance, run: onRemove, id: 'removeGiftCardButton' }
      : { glyph: 'edit' as const, label: labelPositiveBalance, run: onEdit, id: 'editGiftCardButton' };

  // The balance is compared with `undefined` rather than tested for truth, because a balance of 0
  // must still be shown, as "$0.00". `style` comes after `rest` and the container style, so the
  // caller's values win without dropping the border and padding.
  return (
    <View testID={`${maskedNumber} Gift Card - Container`} {...rest} style={[styles.container, style]}>
      <Subheader1 numberOfLines={1} testID="giftCardName">
        {nickname || ' '}
      </Subheader1>
      <LargestTextScale value={LARGEST_SCALE_OF_NAMES}>
        <DividedRow gap={8} dividerStyle={styles.divider}>
          <View style={styles.cardDetails}>
            <Image source={source} testID="GiftCardIcon" style={styles.img} />
            <ParagraphSmall testID="giftCardNumber">{maskedNumber}</ParagraphSmall>
          </View>
          {balance === undefined ? null : (
            <ParagraphSmall testID="giftCardBalance">{inDollars(balance)}</ParagraphSmall>
          )}
        </DividedRow>
      </LargestTextScale>
      <View style={styles.buttonWrapper}>
        <Icon name={action.glyph} size={iconSize} color={iconColor} />
        <CardNameContext value={nickname || maskedNumber}>
          <UtilityLink
            text={action.label}
            testID={`${maskedNumber} - ${action.id}`}
            onPress={() => action.run?.()}
            style={styles.action}
            textStyle={styles.actionTxt}
          />
        </CardNameContext>
      </View>
    </View>
  );
}
