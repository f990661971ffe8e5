/*
 * Draws the buttons in a tile's footer: view alone, or add and modify with a divider between them
 * if both are possible. The caller turns an action off by leaving out its handler. An experiment
 * can replace each label separately, and the translated text fills in for the rest, also when the
 * experiment's label is empty.
 */
import { type ButtonProps, Divider } from '@corvane/ui-kit';
import { StyleSheet } from 'react-native';
import { byBrand } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import type { TileLabels } from '../../hooks/experiments/tileExperiments';
import { t } from '../../locales/t';
import { UnderlinedButton } from '../../theme/shared/appButtons';
import { asWritten, font } from '../../theme/textStyle';

type Props = { name: string; labels?: TileLabels; onAdd?: () => void; onModify?: () => void; onView: () => void };

/** Without `onAdd` and `onModify`, there is only a button that opens the product's page. */
export function TileButtons({ name, labels, onAdd, onModify, onView }: Props) {
  if (!onAdd && !onModify) {
    const text = labels?.viewItemByOptimizely || t('menu.productDetails.viewItem');
    return <TileButton name={name} text={text} testID={`${name} - view item`} onPress={onView} />;
  }

  const addText = labels?.addToBagByOptimizely || t('menu.productDetails.addToBag');
  const modifyText = labels?.modifyByOptimizely || t('common.modify');
  // Beside the add button, the modify button keeps its full width, so a lack of space makes the
  // add label wrap instead.
  return (
    <>
      {onAdd ? <TileButton name={name} text={addText} testID={`${name} - add to bag`} onPress={onAdd} /> : null}
      {onAdd && onModify ? <Divider vertical style={styles.line} /> : null}
      {onModify ? (
        <TileButton
          name={name}
          text={modifyText}
          testID={`${name} - modify`}
          onPress={onModify}
          style={!!onAdd && styles.oneWord}
        />
      ) : null}
    </>
  );
}

/**
 * Many tiles show the same words, so the `aria-label` adds the product, as in "Modify, Burger".
 * The passed `style` comes last in the array and thus overrides the shared one.
 */
function TileButton({ name, style, ...button }: ButtonProps & { name: string }) {
  return (
    <UnderlinedButton
      {...button}
      aria-label={`${button.text}, ${name}`}
      style={[styles.button, style]}
      textStyle={styles.text}
    />
  );
}

const styles = StyleSheet.create({
  button: { flexGrow: 1, flexShrink: 1, paddingHorizontal: 4 },
  text: byBrand({ [BRAND_IDS.Nobix]: { ...font('link'), fontSize: 12, ...asWritten } }, {}),
  // The modify button's label is usually a single word, which can't wrap.
  oneWord: { flexShrink: 0 },
  line: { height: 23 },
});
