import type { MenuCategory } from '@corvane/core';
import { StyleSheet, View } from 'react-native';
import { isBrandIn } from '../../../config/brand';
import { PROMOTION_BANNER_PLP_ENABLED, SELECT_LOCATION_REMINDER_ENABLED } from '../../../config/features/menu';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { CategoryTopSections } from './CategoryTopSections';
import { SelectLocationReminder } from './SelectLocationReminder';

/** Only Nobix shows these notices. */
export function CategoryNotices({ category }: { category: MenuCategory }) {
  const hasStore = useAppSelector((state) => !!select.user.storeId(state));
  const hasBanners = isBrandIn(PROMOTION_BANNER_PLP_ENABLED) && !!category.topSections?.length;
  const hasReminder = isBrandIn(SELECT_LOCATION_REMINDER_ENABLED) && !hasStore;
  if (!hasBanners && !hasReminder) return null;

  return (
    <View style={styles.notices}>
      {hasBanners ? <CategoryTopSections category={category} /> : null}
      {hasReminder ? <SelectLocationReminder /> : null}
    </View>
  );
}

const styles = StyleSheet.create({ notices: { gap: 20, marginHorizontal: 20, marginBottom: 30 } });
