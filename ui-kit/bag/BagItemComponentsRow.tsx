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
  // In large text the price needs more than its third of the row, and the title gives way.
  modifierPrice: {
    flexShrink: 0,
    minWidth: '33%',
    paddingLeft: 8,
    alignSelf: 'flex-start',
    textAlign: 'right',
    color: 'grey.6',
  },
});

/** "No Mayo" and the like have the whole row. */
const WITHOUT_PRICE = { minWidth: 0 };

export interface BagItemComponentsRowProps extends Omit<ViewProps, 'children'> {
  title?: string;
  price?: number;
  parentProductName?: string;
  /** The row is an item of a combo, not one of its modifiers. */
  topLevelRow?: boolean;
  /** Leaves the price cell out, so that the title has the whole row. */
  removePrice?: boolean;
  /** Not called for a component that costs nothing. */
  formatPriceString?: (priceText: string, topLevelRow: boolean) => string;
  /** 0 sets no limit. */
  numberOfLinesInTitle?: number;
  numberOfLinesInPrice?: number;
  topLevelTextComponent?: TypographyComponent;
  textComponent?: TypographyComponent;
  showDot?: boolean;
  styles?: StylesOf<typeof defaultStyles>;
}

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
