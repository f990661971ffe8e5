/*
 * Shows a row with a condiment's picture, name, calories and a counter. The row holds no quantity
 * of its own: a press logs an analytics event and calls the parent's callback with the id, and the
 * new count comes back through `condimentsCount`. The limit applies to the quantity of all
 * condiments together, so reaching it disables the add button of every row that receives the same
 * total.
 */
import { Image, ParagraphHint, ProductLabel, showToast, type ToastOptions } from '@corvane/ui-kit';
import { type ImageStyle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { logCondimentModification } from '../../analytics/events/products';
import { t } from '../../locales/t';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { palette } from '../../theme/colors/palette';
import { Counter } from './Counter';

type Props = {
  id: string;
  displayName?: string;
  /** The condiment's calories. */
  nutrition?: number | string;
  /**
   * The quantity of this condiment alone. It is the displayed number and decides whether the
   * customer can subtract.
   */
  condimentsCount: number;
  incrementCondiment: (id: string) => void;
  decrementCondiment: (id: string) => void;
  /** The quantity of all condiments, which the restaurant can limit. By default, the quantity in the bag. */
  addedCondimentsCount?: number;
  style?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ImageStyle>;
  toastOptions?: ToastOptions;
};

/** Also used for drink carriers (trays for several cups). */
export function Condiment(props: Props) {
  const { id, displayName, nutrition, condimentsCount, addedCondimentsCount, style, imageStyle, toastOptions } = props;
  const { incrementCondiment, decrementCondiment } = props;
  const image = useAppSelector((state) => select.product.imageById(id)(state).image);
  const isAvailable = useAppSelector((state) => !!select.product.byId(id)(state).isAvailable);
  // Without a limit, infinity keeps the comparisons below valid: no finite quantity reaches it, so
  // there is no toast and the limit doesn't disable the button.
  const limit = useAppSelector(select.user.maxAllowedItems) ?? Number.POSITIVE_INFINITY;
  // `??` keeps a total of 0 from the caller. `||` would replace it with the quantity in the bag.
  const counted = useAppSelector((state) => addedCondimentsCount ?? select.bag.condimentQuantity(state));

  function add() {
    logCondimentModification(displayName, 'increase');
    incrementCondiment(id);
    // `counted` is still the quantity from before this press. With a limit of 10, a press at 8
    // returns here, and a press at 9 adds the last allowed item and shows the toast. At 10 the add
    // button is disabled.
    if (counted < limit - 1) return;
    showToast(t('menu.productDetails.condimentsLimit', { value: limit }), undefined, toastOptions);
  }

  // Needs no check for zero, because the counter's subtract button is disabled when
  // `condimentsCount` is 0.
  function subtract() {
    logCondimentModification(displayName, 'decrease');
    decrementCondiment(id);
  }

  return (
    <View role="group" aria-label={displayName} testID={`condiment - ${id}`} style={[styles.row, style]}>
      <Image
        fadesIn
        testID={`condiment image - ${id}`}
        uri={image}
        resizeMode="contain"
        style={[styles.picture, imageStyle]}
      />
      <View style={[styles.texts, nutrition !== undefined && styles.textsAtTop]}>
        <ProductLabel testID={`condiment name - ${id}`} transform="none">
          {displayName}
        </ProductLabel>
        {isAvailable && nutrition !== undefined ? (
          <ParagraphHint testID={`condiment calories - ${id}`} color="grey.6">
            {t('menu.productDetails.calories', { calories: nutrition })}
          </ParagraphHint>
        ) : null}
        {isAvailable ? null : (
          <ParagraphHint color="error.main">{t('menu.productDetails.temporarilyUnavailable')}</ParagraphHint>
        )}
      </View>
      <Counter
        id={id}
        name={displayName ?? ''}
        count={condimentsCount}
        onAdd={add}
        onSubtract={subtract}
        isAddDisabled={!isAvailable || counted >= limit}
        isSubtractDisabled={condimentsCount === 0}
      />
    </View>
  );
}

/**
 * `textsAtTop` applies whenever calories are given, even if the item is unavailable and its
 * calories are hidden, so the name stays at the same height in both cases.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: 8,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: palette.grey[4],
  },
  picture: { width: 60, height: 44, marginRight: 8 },
  texts: { flex: 1, marginRight: 8 },
  textsAtTop: { alignSelf: 'flex-start', marginTop: 7 },
});
