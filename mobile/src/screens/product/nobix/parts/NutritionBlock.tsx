import { StyleSheet, View } from 'react-native';
import { NutritionInfos } from '../../../../components/productPage/NutritionInfos';
import { t } from '../../../../locales/t';
import { useAppSelector } from '../../../../store/hooks';
import { select } from '../../../../store/select/select';
import { UnderlinedButton } from '../../../../theme/shared/appButtons';
import { openLink } from '../../../../utils/navigation/openLink';

/** The facts of a product or of a combo's items, and the link to the whole guide. */
export function NutritionBlock(props: { productId?: string; childProductsIDs?: string[] }) {
  return (
    <View style={styles.block}>
      <NutritionInfos {...props} />
      <NutritionGuideButton />
    </View>
  );
}

function NutritionGuideButton() {
  const { title, link } = useAppSelector(select.appIngredientsPdf.appIngredientsPdf);
  if (!link) return null;

  return (
    <UnderlinedButton
      role="link"
      text={t('menu.productDetails.viewNutritionGuide')}
      testID={title}
      onPress={() => void openLink(link)}
      style={styles.link}
    />
  );
}

const styles = StyleSheet.create({
  block: { marginTop: 20 },
  link: { alignSelf: 'flex-start' },
});
