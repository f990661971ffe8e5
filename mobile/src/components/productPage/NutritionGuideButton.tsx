import type { ViewStyle } from 'react-native';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { UnderlinedButton } from '../../theme/shared/appButtons';
import { openLink } from '../../utils/navigation/openLink';

/** A link to the brand's guide about ingredients and nutrition. By default, the link's text is the guide's title. */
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
