/*
 * Lists the reward categories from the store, one row for each, with a count of the certificates
 * inside. Pressing a row opens the list screen and passes on the category's description, by which
 * that screen finds its certificates. The description is also the row's key, so two categories
 * with the same description would clash.
 */
import type { RewardsCategory } from '@corvane/core';
import { Divider, PressableText } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { FlatList, StyleSheet } from 'react-native';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { ERewardsScreens } from '../../../config/navigation/routes';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { CatalogScreen } from './CatalogScreen';

function RosterCategoryItem({ item }: { item: RewardsCategory }) {
  const navigation = useNavigation<ScreenProps<'REWARDS_ROSTER'>['navigation']>();
  // Only a missing count falls back to the number of loaded certificates. A count of 0 from the
  // store is kept.
  const totalCount = item.totalCount ?? item.certificates.length;

  return (
    <>
      <PressableText
        subtitle={t(totalCount === 1 ? 'rewards.certificate' : 'rewards.certificates', { totalCount })}
        onPress={() => navigation.navigate(ERewardsScreens.REWARDS_LIST, { description: item.description })}
        style={styles.row}
      >
        {item.description}
      </PressableText>
      <Divider color="grey.4" />
    </>
  );
}

/** Only lists the categories of rewards. `TorchingRoster` lists the rewards of all categories on one page. */
export function RewardsRosterScreen() {
  // The rows follow the order in which the selector returns the categories.
  const categories = useAppSelector(select.rewardsCatalog.rewardsCategories);

  return (
    <CatalogScreen>
      <FlatList
        data={categories}
        keyExtractor={({ description }) => description}
        renderItem={({ item }) => <RosterCategoryItem item={item} />}
        contentContainerStyle={styles.list}
      />
    </CatalogScreen>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: 20 },
  row: { height: 58 },
});
