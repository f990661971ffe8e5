import { inDollars } from '@corvane/format';
import { View, type ViewProps } from 'react-native';
import type { StylesOf } from '../styles/Style';
import { defineStyles, useThemed } from '../theme/useThemed';
import type { TypographyComponent } from '../typography/OverridableTypography';
import { ParagraphHint } from '../typography/variants';

/**
 * The keys under which the theme styles `BagItemComponents`, the list of a product's parts, and the rows of this list.
 */
export enum EBagComponents {
  BagItemComponentsRow = 'BagItemComponentsRow',
  BagItemComponents = 'BagItemComponents',
}

const DEFAULT_BAG_ITEM_COMPONENTS_ROW_NUMBER_OF_LINES_IN_TITLE = 0;
const DEFAULT_BAG_ITEM_COMPONENTS_ROW_NUMBER_OF_LINES_IN_PRICE = 1;

const defaultStyles = defineStyles({
  lineContainer: { flexDirection: 'row' },
  dotContainer: {},
  modifierTitle: { flex: 1, alignSelf: 'flex-start', color: 'grey.6' },
  // Keep the price at least as wide as its text, and let the title shrink. Otherwise, a price in large text would be
  // cut off.
  modifierPrice: {
    flexShrink: 0,
    minWidth: '33%',
    paddingLeft: 8,
    alignSelf: 'flex-start',
    textAlign: 'right',
    color: 'grey.6',
  },
});

/** Removes the price's minimum width if the price is 0 or missing, so that the title gets more space. */
const WITHOUT_PRICE = { minWidth: 0 };

/** The props of a row that shows one part ("component") of a product, such as a modifier. */
export interface BagItemComponentsRowProps extends Omit<ViewProps, 'children'> {
  title?: string;
  price?: number;
  parentProductName?: string;
  /**
   * True for a product in a combo, such as the fries. Its row uses `topLevelTextComponent`. Other rows use
   * `textComponent`.
   */
  topLevelRow?: boolean;
  /** Hides the price, so that the title uses the full width. */
  removePrice?: boolean;
  /** Formats the price. Not called for a price of 0. */
  formatPriceString?: (priceText: string, topLevelRow: boolean) => string;
  /** The maximum number of lines of the title. 0 means no limit. */
  numberOfLinesInTitle?: number;
  numberOfLinesInPrice?: number;
  topLevelTextComponent?: TypographyComponent;
  textComponent?: TypographyComponent;
  showDot?: boolean;
  styles?: StylesOf<typeof defaultStyles>;
}

/**
 * One row of `BagItemComponents`, the list of a product's parts, such as modifiers. Shows a title and a price. A price
 * of 0 isn't shown.
 */
export function BagItemComponentsRow(ownProps: BagItemComponentsRowProps) {
  const [props, styles] = useThemed(EBagComponents.BagItemComponentsRow, ownProps, defaultStyles);
  const {
    title = '',
    price,
    parentProductName = '',
    topLevelRow = false,
    removePrice,
    formatPriceString,
    numberOfLinesInTitle = DEFAULT_BAG_ITEM_COMPONENTS_ROW_NUMBER_OF_LINES_IN_TITLE,
    numberOfLinesInPrice = DEFAULT_BAG_ITEM_COMPONENTS_ROW_NUMBER_OF_LINES_IN_PRICE,
    topLevelTextComponent = ParagraphHint,
    textComponent = ParagraphHint,
    showDot,
    style,
    ...rest
  } = props;
  const RowText = topLevelRow ? topLevelTextComponent : textComponent;
  const amount = typeof price === 'number' && price ? inDollars(price) : '';
  const priceText = amount && formatPriceString ? formatPriceString(amount, topLevelRow) : amount;
  const id = `${parentProductName}-${title}`;

  return (
    <View {...rest} style={[styles.lineContainer, style]}>
      {showDot && <View style={styles.dotContainer} />}
      <RowText numberOfLines={numberOfLinesInTitle} testID={`${id}-name`} style={styles.modifierTitle}>
        {title.trim()}
      </RowText>
      {!removePrice && (
        <RowText
          numberOfLines={numberOfLinesInPrice}
          testID={`${id}-price`}
          style={[styles.modifierPrice, !priceText && WITHOUT_PRICE]}
        >
          {priceText || ' '}
        </RowText>
      )}
    </View>
  );
}
