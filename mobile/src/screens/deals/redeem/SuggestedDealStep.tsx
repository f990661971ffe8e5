/*
 * Shows one step of a deal as a grid of two columns, with the sizes above it and the step's
 * buttons in the footer. The choice lives in the flow: a press on a tile calls `choose`, and the
 * changed choice comes back through `flow` and marks the tile. Each tile gets just an id and reads
 * its product, price and image from the store itself.
 */
import type { MenuProduct } from '@corvane/core';
import { BoxShadowContainer, ParagraphHintStrong, ProductItem, RadioButton, Subheader3 } from '@corvane/ui-kit';
import { FlatList, StyleSheet, View } from 'react-native';
import { Screen } from '../../../components/screen/Screen';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { palette } from '../../../theme/colors/palette';
import { theme } from '../../../theme/navigationTheme';
import { createPriceCaloriesString } from '../../../utils/product/priceAndCalories';
import { StepSizes } from './DealStepPage';
import { canBeChosenFrom } from './eligibleItems';
import { StepButtons } from './StepButtons';
import { choiceOfTile } from './tileChoice';
import type { DealFlow } from './useDealFlow';

/** Used at Mervos and ZAQ for deals from the bag's `AutoSuggestCard`. */
export function SuggestedDealStep({ flow }: { flow: DealFlow }) {
  const { step, choice, choose } = flow;
  // `FlatList` skips rendering while its props stay the same. `extraData` makes it draw the tiles
  // again when the choice changes but `step.eligibleItems` doesn't; without it, the old tile could
  // stay marked.
  return (
    <Screen footer={<StepButtons flow={flow} />}>
      <FlatList
        data={step.eligibleItems}
        extraData={choice}
        numColumns={2}
        initialNumToRender={4}
        keyExtractor={({ id }) => id}
        contentContainerStyle={styles.grid}
        ListHeaderComponent={
          <>
            <View style={styles.sizes}>
              <StepSizes flow={flow} />
            </View>
            <Subheader3 color="grey.6" textAlign="center" style={styles.label}>
              {step.selectLabel}
            </Subheader3>
          </>
        }
        renderItem={({ item }) => {
          // A tile can stand for several sizes, so the chosen product may differ from the tile's
          // `item`. If the tile's item is "large" and `choiceOfTile` returns "small", the tile
          // shows "small" and is selected; if it returns nothing, the tile shows "large".
          const chosen = choiceOfTile(item, choice, step.eligibleItems);
          return <EligibleItem id={chosen?.id ?? item.id} selected={!!chosen} {...{ step, choose }} />;
        }}
      />
    </Screen>
  );
}

type ItemProps = Pick<DealFlow, 'step' | 'choose'> & Pick<MenuProduct, 'id'> & { selected: boolean };

/**
 * The selectors are hooks, so each tile has to be a component and can't be built directly in
 * `renderItem`.
 */
function EligibleItem({ id, step, selected, choose }: ItemProps) {
  const product = useAppSelector(select.product.byId(id));
  const { price, calories } = useAppSelector(select.product.basePriceAndCalories(id));
  const { image } = useAppSelector(select.product.imageById(id));

  const isUnavailable = !useAppSelector((state) => canBeChosenFrom(select.menu.products(state))(product));
  const name = product.displayName;
  // The card and the radio button share this object, so that both react to a press alike and are
  // disabled together. `id` is the size on display, so pressing a selected tile keeps its size.
  const control = {
    itemName: name,
    isActive: selected,
    disabled: isUnavailable,
    onPress: () => choose(id),
  };

  return (
    <View style={[styles.cell, control.disabled && styles.disabled]}>
      <BoxShadowContainer style={styles.card}>
        <ProductItem
          image={image}
          displayName={name}
          description={createPriceCaloriesString(step.isGetStep ? undefined : price, calories)}
          disabled={control.disabled}
          onPress={control.onPress}
          contentStyle={styles.content}
        />
        {isUnavailable ? (
          <ParagraphHintStrong style={styles.unavailable}>
            {t('autoSuggest.temporarilyUnavailable')}
          </ParagraphHintStrong>
        ) : null}
      </BoxShadowContainer>
      <View style={styles.control}>
        <RadioButton
          {...control}
          testID={selected ? `${name} - radioBtn selected` : `${name} - radioButton`}
          backgroundColor={theme.light.colors.errorRed}
        />
      </View>
    </View>
  );
}

/**
 * The grid's padding of 10 and the cell's 6 put the cards 16 from the edge, and `sizes` repeats
 * the 6 to line up with them. The cell's 50% belongs to `numColumns={2}`; change both together.
 */
const styles = StyleSheet.create({
  grid: { paddingHorizontal: 10, paddingBottom: 16 },
  sizes: { paddingHorizontal: 6 },
  label: { marginVertical: 16 },
  cell: { width: '50%', padding: 6 },
  disabled: { opacity: 0.7 },
  card: { flexGrow: 1, backgroundColor: theme.light.colors.background },
  content: { minHeight: 210, paddingTop: 16 },
  control: { position: 'absolute', top: 16, right: 16 },
  unavailable: {
    paddingVertical: 8,
    fontSize: 10,
    textAlign: 'center',
    textTransform: 'uppercase',
    borderTopWidth: 1,
    borderColor: palette.grey[4],
    backgroundColor: palette.grey[1],
  },
});
