/*
 * Draws a card with a product's image, hint, name, size and price, a close button, and a row below
 * in which an arrow can point at a tab. The props go straight into the views, except for the
 * price: `PriceLine` decides which amount or label applies and whether the old price is struck
 * through. The card has no state and can't hide itself. Its close button calls the shared
 * `hideToast`, so it has to be shown as a toast for that button to work.
 */
import { inDollars } from '@corvane/format';
import type { ComponentType } from 'react';
import { View, type ViewProps } from 'react-native';
import { Image } from '../elements/Image';
import { Text } from '../elements/Text';
import { Touchable } from '../elements/Touchable';
import { Icon } from '../icon/Icon';
import { definedOnly } from '../styles/definedOnly';
import type { FlatStyle, StylesOf } from '../styles/Style';
import type { ColorToken } from '../theme/ThemeObject';
import { useColor } from '../theme/themeHooks';
import { defineStyles, useThemed } from '../theme/useThemed';
import { Paragraph, ParagraphHint, ProductTitleSmall } from '../typography/variants';
import { hideToast } from './showToast';

export enum ENotificationTooltipComponents {
  NotificationTooltip = 'NotificationTooltip',
}

export const DEFAULT_NOTIFICATION_CLOSE_ICON_SIZE = 14;

/**
 * Values such as "common.white", "primary.bold" and "basicShadow" are names from the theme, not
 * React Native values, so these styles must pass through `useThemed` before a view gets them.
 * `flex: 1` on `itemContainer` lets the texts take the free width and keeps the close button at
 * the right edge.
 */
const defaultStyles = defineStyles({
  mainContainer: { width: '100%', alignItems: 'center', justifyContent: 'center' },
  contentContainer: { width: '96%', flexDirection: 'row', shadow: 'basicShadow', backgroundColor: 'common.white' },
  leftIconContainer: { justifyContent: 'center', padding: 10 },
  itemImage: { width: 60, height: 60 },
  itemContainer: { flex: 1, justifyContent: 'center', paddingVertical: 10 },
  itemName: { font: 'primary.bold', fontSize: 12, textAlign: 'left' },
  itemSizeContainer: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  itemSize: { marginRight: 5 },
  dots: { marginRight: 5 },
  priceStyle: { marginRight: 5, fontSize: 12, textTransform: 'uppercase' },
  rightIconContainer: { alignSelf: 'flex-start', padding: 15 },
  closeIcon: {},
  pointerContainer: { width: '100%', flexDirection: 'row' },
  pointerView: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  pointer: {},
});

interface PriceLineProps {
  /**
   * A string only gets a "$" in front when it is struck through, so pass it without a currency
   * sign. A number is formatted by `inDollars`.
   */
  price?: number | string;
  /** The reduced price, not the amount saved. 0 means free. */
  discount?: number;
  /**
   * Needed for a `discount` of 0 to have an effect. Without it, the regular price is shown as if
   * there were no discount.
   */
  freePriceLabel?: string;
  /**
   * Makes the text of the price that applies, and without it that text stays empty. It can also
   * receive `freePriceLabel`, so it must accept a string that is not an amount.
   */
  createPriceCaloriesString?: (value: number | string) => string;
}

export interface NotificationTooltipProps extends ViewProps, PriceLineProps {
  name?: string;
  image?: string;
  hintText?: string;
  itemSize?: string;
  /**
   * Doesn't depend on `itemSize` or `price`, so the caller must decide whether there is something
   * to separate.
   */
  showDot?: boolean;
  /** The arrow's place depends on the number of tabs. */
  tabs?: number;
  /** The index of the tab at which the arrow points. */
  pointerPosition?: number;
  /**
   * Drawn in the slot whose index, counted from 0, equals `pointerPosition`. The slots share the
   * width equally: with 5 tabs and position 2, the arrow is in the middle. Without `tabs`, or with
   * an index beyond the last tab, there is no arrow.
   */
  pointerComponent?: ComponentType<{ style?: FlatStyle }>;
  closeIconSize?: number;
  closeIconColor?: ColorToken;
  styles?: StylesOf<typeof defaultStyles>;
}

function PriceLine(props: PriceLineProps & { style: FlatStyle }) {
  const { price, discount, freePriceLabel, createPriceCaloriesString, style } = props;
  // Compared with `undefined`, because a price of 0 is still a price to show.
  if (price === undefined) return null;
  // With a price of 5 and a discount of 3, 5 is struck through and 3 follows. With a discount of 0
  // and the label "Free", "Free" follows instead. Without a discount this is `undefined`, so
  // nothing is struck through and `dealPrice || price` falls back to 5.
  const dealPrice = discount === 0 ? freePriceLabel : discount;
  const oldPrice = typeof price === 'number' ? inDollars(price) : `$${price}`;

  return (
    <>
      {dealPrice ? (
        <Paragraph textDecorationLine="line-through" accessibilityLabel={`was ${oldPrice}`} style={style}>
          {oldPrice}
        </Paragraph>
      ) : null}
      <Paragraph style={style}>{createPriceCaloriesString?.(dealPrice || price)}</Paragraph>
    </>
  );
}

/** Despite its name, a toast for a product that was just added to the bag. */
export function NotificationTooltip(ownProps: NotificationTooltipProps) {
  const [props, styles] = useThemed(ENotificationTooltipComponents.NotificationTooltip, ownProps, defaultStyles);
  // What isn't named here stays in `rest` and goes to the outer `View`, so name each new prop that
  // the view shouldn't get. `rest` comes after the `testID` there, so a caller can replace that
  // ID, while `style` is added to `mainContainer` and wins where both set a value.
  const {
    name,
    image,
    hintText,
    itemSize,
    showDot,
    price,
    discount,
    freePriceLabel,
    createPriceCaloriesString,
    tabs = 0,
    pointerPosition,
    pointerComponent: Pointer,
    closeIconSize = DEFAULT_NOTIFICATION_CLOSE_ICON_SIZE,
    closeIconColor,
    style,
    ...rest
  } = props;
  const color = useColor(closeIconColor, true);

  return (
    <View testID="BagNotificationTooltip" {...rest} style={[styles.mainContainer, style]}>
      <View style={styles.contentContainer}>
        <View style={styles.leftIconContainer}>
          <Image testID="BagNotificationTooltipImage" uri={image} style={styles.itemImage} />
        </View>
        <View style={styles.itemContainer}>
          <ParagraphHint>{hintText}</ParagraphHint>
          <ProductTitleSmall testID={`BagNotificationTooltip - ${name}`} style={styles.itemName}>
            {name}
          </ProductTitleSmall>
          <View style={styles.itemSizeContainer}>
            {itemSize ? (
              <ParagraphHint testID={`BagNotificationTooltipsize - ${itemSize}`} style={styles.itemSize}>
                {itemSize}
              </ParagraphHint>
            ) : null}
            {showDot && <Text style={styles.dots}>•</Text>}
            <PriceLine {...{ price, discount, freePriceLabel, createPriceCaloriesString }} style={styles.priceStyle} />
          </View>
        </View>
        <Touchable
          testID="BagNotificationTooltipCloseIcon"
          aria-label="Close"
          onPress={hideToast}
          style={styles.rightIconContainer}
        >
          <Icon name="close" size={closeIconSize} {...definedOnly({ color })} style={styles.closeIcon} />
        </Touchable>
      </View>
      <View style={styles.pointerContainer}>
        {Array.from({ length: tabs }, (_, tab) => (
          <View key={tab} style={styles.pointerView}>
            {tab === pointerPosition && Pointer && <Pointer style={styles.pointer} />}
          </View>
        ))}
      </View>
    </View>
  );
}
