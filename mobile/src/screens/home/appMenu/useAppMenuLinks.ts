/*
 * Builds the link list of the app menu for the brand of this build. Web links take their address
 * from `BuildConfig`, and the other links navigate to stacks inside the app. The brand's entry is
 * picked as a function, which is called at once to create the links.
 */
import { useNavigation } from '@react-navigation/native';
import { type AppMenuLink, webLink } from '../../../components/account/LinkList';
import { BuildConfig } from '../../../config/BuildConfig';
import { byBrand } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { t } from '../../../locales/t';

const { ZAQ, Nobix, Vedevoz } = BRAND_IDS;

export function useAppMenuLinks(): AppMenuLink[] {
  const navigation = useNavigation();

  // Shared by the ZAQ, Nobix and default lists. The nested `screen` names the page to show inside
  // the stack.
  const legalInfo = {
    name: t('more.legalInfo'),
    onPress: () => navigation.navigate('LEGAL_INFO_STACK', { screen: 'LEGAL_INFO' }),
  };
  const openSupport = () => navigation.navigate('SUPPORT_INFO_STACK', { screen: 'SUPPORT_INFO' });

  // Only create the links of this build's brand, because `t` may not find other brands' texts.
  return byBrand<() => AppMenuLink[]>(
    {
      [ZAQ]: () => [
        webLink('more.promos', BuildConfig.PROMOS),
        webLink('more.giftCards', BuildConfig.GIFT_CARDS),
        webLink('more.FAQ', BuildConfig.FAQ),
        webLink('more.nutrition', BuildConfig.NUTRITION),
        legalInfo,
      ],
      [Nobix]: () => [
        webLink('more.giftCards', BuildConfig.GIFT_CARDS),
        webLink('more.nutrition', BuildConfig.NUTRITION),
        legalInfo,
        { name: t('more.support'), onPress: openSupport },
      ],
      // The empty list is needed, because without an entry Vedevoz would get the default links
      // below.
      [Vedevoz]: () => [],
    },
    () => [
      webLink('more.nutritionInfo', BuildConfig.NUTRITION_INFO),
      legalInfo,
      webLink('more.contact', BuildConfig.CONTACT_US),
    ],
  )();
}
