/*
 * Shows the menu categories as a sideways scrolling row of round pictures with names, and marks
 * the chosen one. The choice belongs to the caller: a press only reports the id through
 * `onChoose`, and the ring moves once a new `chosenId` comes in.
 */
import type { ListedCategory } from '@corvane/core';
import { Image, ParagraphHintStrong, Touchable } from '@corvane/ui-kit';
import { ScrollView, StyleSheet } from 'react-native';
import { palette } from '../../theme/colors/palette';

type Props = { categories: ListedCategory[]; chosenId?: string; onChoose: (id: string) => void };

export function CategoryStrip({ categories, chosenId, onChoose }: Props) {
  return (
    <ScrollView horizontal role="tablist" showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
      {categories.map(({ id, categoryName, image }) => (
        <Touchable key={id} role="tab" aria-selected={id === chosenId} onPress={() => onChoose(id)} style={styles.tab}>
          <Image uri={image} style={[styles.picture, id === chosenId && styles.chosen]} />
          <ParagraphHintStrong numberOfLines={2} style={styles.name}>
            {categoryName}
          </ParagraphHintStrong>
        </Touchable>
      ))}
    </ScrollView>
  );
}

/**
 * The transparent border keeps room for the ring of 3, so choosing a category changes only a color
 * and moves nothing.
 */
const styles = StyleSheet.create({
  strip: { paddingHorizontal: 12, paddingTop: 16, paddingBottom: 8 },
  tab: { width: 82, alignItems: 'center', gap: 4 },
  picture: { width: 68, height: 68, borderRadius: 34, borderWidth: 3, borderColor: 'transparent' },
  chosen: { borderColor: palette.primary.main },
  name: { textAlign: 'center', lineHeight: 14 },
});
