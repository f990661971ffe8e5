/*
 * Lists condiments with an optional heading and gives each row its own count and the total of all
 * counts. The counts and the callbacks come from the parent, in the shape of `CondimentsState`, so
 * a press in a row changes the parent's state and the list renders again with new numbers.
 */
import { EProductTagValues, sumOf } from '@corvane/core';
import { HeaderThree, type ToastOptions } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import type { CondimentsState } from '../../hooks/product/useCondimentsState';
import { t } from '../../locales/t';
import { Condiment } from './Condiment';

type Props = Pick<
  CondimentsState,
  'condiments' | 'selectedCondiments' | 'incrementCondiment' | 'decrementCondiment'
> & {
  toastOptions?: ToastOptions;
  hasTitle?: boolean;
  hideDrinkCarriers?: boolean;
};

export function Condiments(props: Props) {
  const { condiments, selectedCondiments, incrementCondiment, decrementCondiment, toastOptions } = props;
  const { hasTitle = true, hideDrinkCarriers } = props;
  // Each row compares this total with the limit. Counts of 2 and 3 give 5, and an empty selection
  // gives 0. It includes items that aren't displayed, such as hidden drink carriers.
  const total = sumOf(Object.values(selectedCondiments), (count) => count);
  // Filters only what is displayed. A hidden carrier keeps its count in `selectedCondiments`.
  const shown = condiments.filter(
    ({ tags }) => !hideDrinkCarriers || tags?.PRODUCT !== EProductTagValues.DRINK_CARRIER,
  );

  return (
    <View testID="Condiments" style={styles.list}>
      {hasTitle ? (
        <HeaderThree role="heading" testID="Condiments - modifier_title_condiments" style={styles.title}>
          {t('menu.productDetails.condiments')}
        </HeaderThree>
      ) : null}
      {shown.map(({ id, displayName, nutritionData }) => (
        <Condiment
          key={id}
          id={id}
          displayName={displayName}
          nutrition={nutritionData?.calories}
          condimentsCount={selectedCondiments[id] ?? 0}
          addedCondimentsCount={total}
          incrementCondiment={incrementCondiment}
          decrementCondiment={decrementCondiment}
          toastOptions={toastOptions}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 8, paddingTop: 20 },
  title: { marginBottom: 4, textAlign: 'left' },
});
