/*
 * Shows a sodium icon on a tile if the store's area has an icon and the product's sodium reaches
 * `MAX_SODIUM_CONTENT`; otherwise it renders nothing.
 */
import { milligramsIn, SodiumWarningIconEnum } from '@corvane/core';
import { SodiumWarningIcon } from '@corvane/ui-kit';
import { StyleSheet } from 'react-native';
import { MAX_SODIUM_CONTENT } from '../../config/constants/menu';
import { t } from '../../locales/t';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { size } from '../../theme/textStyle';

/** Only some areas have sodium warnings. */
export function TileSodiumMark({ productId }: { productId: string }) {
  const { icon } = useAppSelector(select.store.sodiumWarningDataByArea);
  // The comparison runs inside the selector, so a new amount on the same side of the limit causes
  // no render. A product exactly at the limit counts as salty.
  const isSalty = useAppSelector(
    (state) => milligramsIn(select.product.sodiumDataById(productId)(state)?.value) >= MAX_SODIUM_CONTENT,
  );
  if (!icon || !isSalty) return null;

  // The NYC icon goes without text.
  const text = icon === SodiumWarningIconEnum.NYC ? undefined : t('menu.productDetails.sodiumWarning');
  return (
    <SodiumWarningIcon size={13} sodiumWarningText={text} sodiumWarningTextStyle={styles.text} style={styles.mark} />
  );
}

const styles = StyleSheet.create({ mark: { marginTop: 4 }, text: size(15, 18) });
