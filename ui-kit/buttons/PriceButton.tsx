/*
 * Puts a price inside a `PrimaryButton`, after its text, and with a discount also the old price,
 * struck out. The theme is merged by hand rather than through `useThemed`, because here its props
 * must win over the caller's. The merged props decide which value the formatter receives.
 */
import { View } from 'react-native';
import type { StylesOf } from '../styles/Style';
import type { ComponentThemeEntry } from '../theme/ThemeObject';
import { useComponent } from '../theme/themeHooks';
import { defineStyles, useThemedStyles } from '../theme/useThemed';
import { Paragraph } from '../typography/variants';
import { PrimaryButton } from './namedButtons';
import type { ButtonProps } from './OverridableButton';

export enum EPriceButtonComponents {
  PriceButton = 'PriceButton',
}

const defaultStyles = defineStyles({ btnStyle: {}, priceStyle: {}, totalDiscountPriceContainer: {} });

export interface PriceButtonProps extends Omit<ButtonProps, 'styles' | 'children'> {
  price?: number | string;
  /** 0 means free. */
  discountPrice?: number | string | null;
  /**
   * Without it, a discount of 0 counts as no discount.
   */
  freePriceLabel?: string;
  /** Formats the price, such as "$5.99". Despite its name, it gets no calories. */
  createPriceCaloriesString?: (price?: number | string) => string;
  styles?: StylesOf<typeof defaultStyles>;
}

/** `textStyle` styles only the price. The theme styles the text. */
export function PriceButton(ownProps: PriceButtonProps) {
  const entry = useComponent<ComponentThemeEntry<PriceButtonProps>>(EPriceButtonComponents.PriceButton);
  // The theme's `baseProps` come last, so that all price buttons use the same format.
  const { price, discountPrice, freePriceLabel, createPriceCaloriesString, ...others } = {
    ...ownProps,
    ...entry.baseProps,
  };
  const { style, textStyle, styles: ownStyles, ...rest } = others;
  const styles = useThemedStyles(defaultStyles, entry.baseStyles, ownStyles);
  const priceStyle = [styles.priceStyle, textStyle];

  // For a price of 5.5, a discount of 4.99 stays 4.99, and 0 becomes the free label, such as
  // "Free". Null, undefined or a missing label leave nothing here, and the regular price is shown.
  const discount = discountPrice === 0 ? freePriceLabel : discountPrice;
  // The formatter gets a single value, the discount if there is one. It may therefore receive the
  // free label instead of a number.
  const shownPrice = createPriceCaloriesString?.(discount || price);
  const priceText = shownPrice ? <Paragraph style={priceStyle}>{shownPrice}</Paragraph> : null;

  // The struck-out price bypasses the formatter, so 5.5 reads "$5.5". Its accessibility label says
  // "was", since the line through it can only be seen.
  return (
    <PrimaryButton {...rest} style={[styles.btnStyle, style]}>
      {discount ? (
        <View style={styles.totalDiscountPriceContainer}>
          {price !== undefined && (
            <Paragraph
              textDecorationLine="line-through"
              accessibilityLabel={`was $${price}`}
              style={priceStyle}
            >{`$${price}`}</Paragraph>
          )}
          {priceText}
        </View>
      ) : (
        priceText
      )}
    </PrimaryButton>
  );
}
