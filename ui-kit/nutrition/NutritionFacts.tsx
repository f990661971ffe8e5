/*
 * Turns a list of nutrition facts into rows of name and value, or into one statement when no
 * usable fact remains. Incomplete entries are dropped first, and the choice between rows and
 * statement rests on what is left, not on the length of the list passed in.
 */
import { View } from 'react-native';
import { Text } from '../elements/Text';
import { ParagraphSmall } from '../typography/variants';
import type { NutritionInfoStyles } from './nutritionInfoStyles';

export interface NutritionFact {
  name?: string;
  /** `null` is shown as "Information not available.", and `undefined` not at all. */
  value?: number | string | null;
}

export interface NutritionFactsProps {
  nutritionalFacts?: readonly (NutritionFact | null | undefined)[];
  noNutritionFactsString?: string;
  shouldShowEmptyNutritionFactsStr?: boolean;
}

/** Without facts, shows `noNutritionFactsString`, unless `shouldShowEmptyNutritionFactsStr` is false. */
export function NutritionFacts(props: NutritionFactsProps & { styles: NutritionInfoStyles }) {
  const { nutritionalFacts, noNutritionFactsString, shouldShowEmptyNutritionFactsStr = true, styles } = props;
  // The checks are against `undefined`, so an amount of 0 or null keeps its row. The position in
  // the key keeps facts of one name apart: two entries named Fat get "0-Fat" and "1-Fat".
  const rows = (nutritionalFacts ?? []).flatMap((fact, position) =>
    fact?.name === undefined || fact.value === undefined ? [] : { ...fact, key: `${position}-${fact.name}` },
  );

  if (rows.length === 0 && shouldShowEmptyNutritionFactsStr) {
    return (
      <ParagraphSmall color="secondary.dark" testID="nutritionAbsenceStatementLabel" style={styles.noNutritionFacts}>
        {noNutritionFactsString}
      </ParagraphSmall>
    );
  }
  // With the statement switched off, an empty list ends up here and renders nothing.
  return rows.map(({ key, name, value }) => (
    <View key={key} accessible style={styles.row}>
      <Text testID={`nutrition - ${name}`} style={[styles.rowText, styles.nutritionTitle]}>
        {name}
      </Text>
      <Text style={styles.rowText}>{value ?? 'Information not available.'}</Text>
    </View>
  ));
}
