/*
 * Lists the certificates of one rewards category in a virtualized list. The category's description
 * comes in as a route parameter and doubles as the key for reading the certificates from the
 * store. Each tile gets the price function below as a prop.
 */
import { ERewardsScreen } from '@corvane/core';
import { FlatList, StyleSheet } from 'react-native';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { formatPoints } from '../../../utils/texts/formatPoints';
import { CatalogScreen } from './CatalogScreen';
import { CatalogTile } from './CatalogTile';

function priceText(points: number, isAffordable: boolean) {
  // Both texts contain the same formatted quantity. A reward that isn't affordable has it placed
  // inside a longer sentence.
  const pointsQuantity = t('rewards.points', { points: formatPoints(points) });
  return isAffordable ? pointsQuantity : t('rewards.redeemWith', { pointsQuantity });
}

/** Shows the rewards of one category. `RewardsRosterScreen` lists the categories. */
export function RewardsListScreen({ route }: ScreenProps<'REWARDS_LIST'>) {
  // With no route parameters, the selector is built with `undefined` instead of the screen
  // throwing.
  const certificates = useAppSelector(select.rewardsCatalog.certificatesByCategoryName(route.params?.description));

  return (
    <CatalogScreen>
      <FlatList
        data={certificates}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <CatalogTile certificate={item} screen={ERewardsScreen.LIST} priceText={priceText} />}
        contentContainerStyle={styles.list}
      />
    </CatalogScreen>
  );
}

const styles = StyleSheet.create({
  list: { padding: 20, gap: 10 },
});
