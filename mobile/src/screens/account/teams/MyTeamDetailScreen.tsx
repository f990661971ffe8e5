/*
 * Lets customers tick teams of one league and saves the difference. Presses edit a local
 * selection, so nothing reaches the back end until Save compares that selection with the replies
 * from the moment the page opened. Cancel just goes back and drops the selection.
 */
import { getTeamsChange, type SurveyAnswer } from '@corvane/core';
import { Divider, EActiveElement, ModifierProductCard } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { Screen } from '../../../components/screen/Screen';
import { MEDIUM_BUTTON_HEIGHT } from '../../../config/constants/layout';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { t } from '../../../locales/t';
import { FilledButton, OutlinedButton } from '../../../theme/shared/appButtons';
import { useTeams } from './useTeams';

const FLOATING_BUTTON_PADDING = 20;

/**
 * `as const` keeps values such as 'none' as literal types, which style properties like `display`
 * require.
 */
const cardStyles = {
  image: { display: 'none' },
  container: { minHeight: 64 },
  actionItemContainer: { paddingRight: 0 },
} as const;

const Line = () => <Divider color="grey.2" />;

/** Despite the name, the page of one league, where customers choose their favorite teams. */
export function MyTeamDetailScreen({ route }: ScreenProps<'MY_TEAMS_DETAILS'>) {
  const { answers, questionId } = route.params;
  const { replies, save } = useTeams();
  // Without a setter, this state freezes the replies of the first render. If a refetch added team
  // B while the page was open, a comparison with the newer list would count B as removed, although
  // the customer never touched it.
  const [repliesAtOpening] = useState(replies);
  // Starts with all stored replies, not just this league's. Those of other leagues are then the
  // same on both sides of the comparison and cause no change.
  const [selection, setSelection] = useState(replies);

  const { goBack } = useNavigation();

  // `save` returns nothing to wait for, so the page closes before the result is known.
  function saveAndClose() {
    save(getTeamsChange(repliesAtOpening, selection));
    goBack();
  }

  // Removes a reply with the same id, or else appends one with this league's `questionId`. The
  // updater function works on the latest selection, so quick presses build on each other.
  const toggle = ({ id, text }: SurveyAnswer) =>
    setSelection((chosen) =>
      chosen.some((reply) => reply.id === id)
        ? chosen.filter((reply) => reply.id !== id)
        : [...chosen, { questionId, id, text }],
    );

  const buttons = (
    <View style={styles.buttons}>
      <OutlinedButton text={t('myTeams.cancel')} onPress={goBack} style={styles.button} />
      <FilledButton text={t('myTeams.save')} onPress={saveAndClose} style={styles.button} />
    </View>
  );

  // Default answers are left out of the list, so customers can't tick them here.
  return (
    <Screen footer={buttons}>
      <FlatList
        data={answers.filter(({ isDefault }) => !isDefault)}
        keyExtractor={({ id }) => id}
        ItemSeparatorComponent={Line}
        contentContainerStyle={styles.list}
        renderItem={({ item }) => (
          <ModifierProductCard
            title={item.text}
            type={EActiveElement.checkbox}
            selected={selection.some(({ id }) => id === item.id)}
            onPress={() => toggle(item)}
            styles={cardStyles}
          />
        )}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: 20, paddingVertical: 8 },
  buttons: { flexDirection: 'row', gap: 1, padding: FLOATING_BUTTON_PADDING },
  button: { flex: 1, height: MEDIUM_BUTTON_HEIGHT },
});
