/*
 * Renders an underlined link button that opens the link kept in the app's state, or nothing while
 * there is none; `text` replaces only the visible label, so the `testID` remains the stored title.
 */
import type { ViewStyle } from 'react-native';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { UnderlinedButton } from '../../theme/shared/appButtons';
import { openLink } from '../../utils/navigation/openLink';

export function NutritionGuideButton({ text, style }: { text?: string; style?: ViewStyle }) {
  const { title, link } = useAppSelector(select.appIngredientsPdf.appIngredientsPdf);
  if (!link) return null;

  return (
    <UnderlinedButton
      role="link"
      text={text ?? title}
      testID={title}
      onPress={() => void openLink(link)}
      style={{ alignSelf: 'flex-start', ...style }}
    />
  );
}
