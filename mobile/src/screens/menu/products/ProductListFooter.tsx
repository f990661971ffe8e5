import { milligramsIn } from '@corvane/core';
import { CaloriesLegal, SodiumWarningMessage } from '@corvane/ui-kit';
import { StyleSheet } from 'react-native';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { getSodiumMessageProps } from '../../../utils/product/getSodiumMessageProps';
import { isSodiumWarningRequired } from '../../../utils/product/sodium';
import type { ProductListSection } from './listRows';

export function ProductListFooter({ sections }: { sections: ProductListSection[] }) {
  const statement = useAppSelector(select.menu.caloriesLegal);
  const area = useAppSelector(select.store.sodiumWarningDataByArea);
  const sodiumFacts = useAppSelector(select.product.categoryProductsSodiumContent(sections));
  if (isBrandIn(BRAND_IDS.Nobix)) return null;

  const warns =
    isBrandIn(BRAND_IDS.ZAQ) && sodiumFacts.some((fact) => isSodiumWarningRequired(area, milligramsIn(fact?.value)));
  return (
    <>
      {warns ? (
        <SodiumWarningMessage {...getSodiumMessageProps(area.icon)} message={area.message} style={styles.warning} />
      ) : null}
      <CaloriesLegal data={statement} withDivider={!warns} />
    </>
  );
}

const styles = StyleSheet.create({ warning: { marginHorizontal: 20 } });
