/*
 * Draws one line of a bag item: an optional dot, a title and, unless it is removed, a price cell.
 * Props first pass through `useThemed` under the row's own key, where a theme can supply a price
 * formatter. The number then becomes dollar text, which the formatter may change before it is
 * shown. A row without a price keeps its cell, which holds a single space and gives up its minimum
 * width. `topLevelRow` picks the text component and is also handed to the formatter.
 */
import { inDollars } from '@corvane/format';
import { View, type ViewProps } from 'react-native';
import type { StylesOf } from '../styles/Style';
import { defineStyles, useThemed } from '../theme/useThemed';
import type { TypographyComponent } from '../typography/OverridableTypography';
import { ParagraphHint } from '../typography/variants';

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
  // Let the title shrink, so that a price in large text isn't cut off.
  modifierPrice: {
    flexShrink: 0,
    minWidth: '33%',
    paddingLeft: 8,
    alignSelf: 'flex-start',
    textAlign: 'right',
    color: 'grey.6',
  },
});

/** Gives the title more space if there is no price. */
const WITHOUT_PRICE = { minWidth: 0 };

export interface BagItemComponentsRowProps extends Omit<ViewProps, 'children'> {
  title?: string;
  price?: number;
  /**
   * Goes only into the test IDs and is never displayed.
   */
  parentProductName?: string;
  /** True for a product in a combo, such as the fries. */
  topLevelRow?: boolean;
  /**
   * Drops the price cell altogether, while a missing price or a price of 0 leaves a cell with a
   * space.
   */
  removePrice?: boolean;
  /** Not called for a price of 0. */
  formatPriceString?: (priceText: string, topLevelRow: boolean) => string;
  /** 0 means no limit. */
  numberOfLinesInTitle?: number;
  numberOfLinesInPrice?: number;
  topLevelTextComponent?: TypographyComponent;
  textComponent?: TypographyComponent;
  showDot?: boolean;
  styles?: StylesOf<typeof defaultStyles>;
}

/** A price of 0 isn't shown. */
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
  // Undefined, NaN and 0 all end up as empty text. A price of 2.5 gives "$2.50".
  const amount = typeof price === 'number' && price ? inDollars(price) : '';
  // The formatter runs only on a non-empty amount, so a prefix can't appear alone: "$1.01" may
  // become "+$1.01", but empty text stays empty.
  const priceText = amount && formatPriceString ? formatPriceString(amount, topLevelRow) : amount;
  // Built from the untrimmed title: " Cheese" without a parent name gives the test ID "-
  // Cheese-name", although the text on screen is trimmed.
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
