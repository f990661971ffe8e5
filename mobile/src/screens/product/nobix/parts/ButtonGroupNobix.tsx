/*
 * Draws the row of buttons at the bottom of a product page: an optional quantity stepper, an
 * optional secondary button and the main button. The main button has two forms, with a price or
 * without, and both share the same text, state and handler. A secondary button also changes the
 * layout: the gap goes, and the two buttons meet as halves of one shape.
 */
import { ParagraphHint, PriceButton, PrimaryButton, SecondaryButton } from '@corvane/ui-kit';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ComponentToHideProductPrice, useHideProductPrice } from '../../../../hooks/experiments/useHideProductPrice';
import { wideDeviceWidth } from '../../../../theme/constants';
import { centred } from '../../../../theme/textStyle';
import { QuantifierStepper } from '../../shared/QuantifierStepper';
import type { ProductQuantifier } from '../../shared/useProductQuantifier';

type Props = {
  text: string;
  onActionPress: () => void;
  isDisabled?: boolean;
  /**
   * Undefined gives the plain button, but 0 still counts as a price.
   */
  price?: number;
  quantifier?: ProductQuantifier;
  secondary?: { text: string; onPress: () => void; isDisabled?: boolean };
  /** A text above the buttons, such as "Choose Dipping Cups" if a choice is missing. */
  message?: string;
  isCombo?: boolean;
  /** True if the customer is editing a line of the bag. The main button then shows no price. */
  isProductUpdating?: boolean;
};

export function ButtonGroupNobix(props: Props) {
  const { text, isDisabled, price, quantifier, secondary, message, isCombo, isProductUpdating } = props;
  const hidesPrice = useHideProductPrice(ComponentToHideProductPrice.ButtonGroup);
  const { width } = useWindowDimensions();

  // Narrow screens get 16 and wide ones 18. While a bag line is being edited, the size stays 18
  // everywhere, as there is no price to fit in.
  const textSize = { fontSize: width < wideDeviceWidth && !isProductUpdating ? 16 : 18 };
  // Something else shares the row, so the price button drops to 16 even on a wide screen.
  // `smallPrice` must come after `textSize` in the style list to win.
  const isNarrow = !!secondary || !!quantifier?.isProductQuantifierEnabled;
  // The wrapper keeps the press event from reaching `onActionPress` as an argument.
  const main = { text, isDisabled, onPress: () => props.onActionPress() };
  const mainStyle = [styles.button, secondary && RIGHT_HALF];

  return (
    <View style={styles.bar}>
      {message ? <ParagraphHint style={centred}>{message}</ParagraphHint> : null}
      <View style={[styles.buttons, !secondary && styles.apart]}>
        {quantifier ? <QuantifierStepper quantifier={quantifier} /> : null}
        {secondary ? (
          <SecondaryButton
            text={secondary.text}
            isDisabled={secondary.isDisabled}
            testID={`PDP ${secondary.text}`}
            onPress={() => secondary.onPress()}
            textStyle={textSize}
            style={[styles.button, LEFT_HALF]}
          />
        ) : null}
        {price === undefined || isProductUpdating ? (
          <PrimaryButton
            {...main}
            testID={isProductUpdating ? 'Update bag' : `PDP ${text}`}
            textStyle={textSize}
            style={mainStyle}
          />
        ) : (
          <PriceButton
            {...main}
            price={hidesPrice ? undefined : price}
            testID={`${isCombo ? 'Combo ' : ''}PDP ${text} - $${price} `}
            textStyle={[textSize, isNarrow && styles.smallPrice]}
            style={mainStyle}
          />
        )}
      </View>
    </View>
  );
}

/**
 * When the experiment hides the price, the button keeps its priced form and its `testID` still
 * contains the amount.
 */
const styles = StyleSheet.create({
  bar: { gap: 6, paddingHorizontal: 20, paddingTop: 8, paddingBottom: 10 },
  buttons: { flexDirection: 'row' },
  apart: { gap: 10 },
  button: { flex: 1, paddingHorizontal: 4 },
  smallPrice: { fontSize: 16 },
});

// The corners where the two buttons touch are square.
const LEFT_HALF = { borderTopRightRadius: 0, borderBottomRightRadius: 0 };
/**
 * Both halves are declared below the component that uses them. This works because they are read
 * only when it renders, after the module has loaded.
 */
const RIGHT_HALF = { borderTopLeftRadius: 0, borderBottomLeftRadius: 0 };
