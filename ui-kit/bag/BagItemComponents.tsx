import { Fragment, useState } from 'react';
import { PrimaryLink } from '../buttons/namedButtons';
import { definedOnly } from '../styles/definedOnly';
import type { StylesOf } from '../styles/Style';
import type { ColorToken } from '../theme/ThemeObject';
import { useColor } from '../theme/themeHooks';
import { defineStyles, useThemed } from '../theme/useThemed';
import { BagItemComponentsRow, EBagComponents } from './BagItemComponentsRow';

const defaultStyles = defineStyles({
  row: {},
  rowGroup: {},
  expandButton: {},
  expandButtonText: { fontSize: 12, lineHeight: 16, textTransform: 'lowercase', marginTop: 5, alignSelf: 'flex-start' },
});

export interface BagItemRow {
  /** The row's title. */
  string?: string;
  price?: number;
  parentItemName?: string;
  topLevelRow?: boolean;
  /** Such as "Large", shown in a row of its own below the title. */
  sizeGroupName?: string;
}

export interface BagItemComponentsProps {
  items: readonly BagItemRow[];
  displayName?: string;
  /** Shows only the first `totalItemsToShow` items, and a link to the others. */
  shortenIngredientsList?: boolean;
  totalItemsToShow?: number;
  renderExpandButtonText?: (hiddenCount: number) => string;
  removePrice?: boolean;
  isCombo?: boolean;
  /** Hides the price of a combo's main item, the first row. Needs `isCombo`. */
  shouldHideEntryItemPrice?: boolean;
  showDot?: boolean;
  linkColor?: ColorToken;
  styles?: StylesOf<typeof defaultStyles>;
}

/** Lists a product's parts, such as its modifiers. The rows have no `View` around them. */
export function BagItemComponents(ownProps: BagItemComponentsProps) {
  const [props, styles] = useThemed(EBagComponents.BagItemComponents, ownProps, defaultStyles);
  const { items, displayName = '', shortenIngredientsList, totalItemsToShow, renderExpandButtonText } = props;
  const { removePrice, isCombo, shouldHideEntryItemPrice, showDot, linkColor } = props;
  const color = useColor(linkColor, true);

  const firstItems = shortenIngredientsList ? items.slice(0, totalItemsToShow) : items;
  const canExpand = firstItems.length < items.length;
  const [wasExpanded, setWasExpanded] = useState(false);
  // Forget that a list was expanded when it gets short. Otherwise, it would be expanded when more items are added.
  if (wasExpanded && !canExpand) setWasExpanded(false);
  const shownItems = wasExpanded ? items : firstItems;
  const hiddenCount = items.length - shownItems.length;

  return (
    <>
      {shownItems.map(({ string, price, parentItemName, topLevelRow, sizeGroupName }, position) => (
        <Fragment key={position}>
          <BagItemComponentsRow
            parentProductName={parentItemName}
            title={string}
            price={price}
            topLevelRow={topLevelRow}
            showDot={showDot}
            removePrice={removePrice || (isCombo && shouldHideEntryItemPrice && position === 0)}
            style={styles.row}
          />
          {sizeGroupName ? (
            <BagItemComponentsRow
              parentProductName={parentItemName}
              title={sizeGroupName}
              price={0}
              showDot={showDot}
              removePrice={removePrice}
              style={styles.rowGroup}
            />
          ) : null}
        </Fragment>
      ))}
      {hiddenCount > 0 && (
        <PrimaryLink
          text={renderExpandButtonText?.(hiddenCount)}
          testID={`${displayName}-show-more`}
          onPress={() => setWasExpanded(true)}
          style={styles.expandButton}
          textStyle={[styles.expandButtonText, definedOnly({ color })]}
        />
      )}
    </>
  );
}
