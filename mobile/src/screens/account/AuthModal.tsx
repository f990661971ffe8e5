import { ELoginOptions } from '@corvane/core';
import { os } from '@corvane/platform';
import { byBrand } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import type { ScreenProps } from '../../config/navigation/routeParams';
import { useAuthorization } from '../../hooks/account/useAuthorization';
import { t } from '../../locales/t';
import { capitalized, font, upper } from '../../theme/textStyle';
import { QuestionSheet, type QuestionSheetStyles } from './QuestionSheet';

const left = { textAlign: 'left' } as const;

const authModalStylesByBrand = byBrand<QuestionSheetStyles>(
  {
    [BRAND_IDS.Mervos]: {
      subheader: { ...left, ...font('subheader', '700'), fontSize: 16, ...upper },
      title: {
        ...left,
        fontFamily: 'MervosSirloin-Regular',
        lineHeight: 34,
        ...(os === 'ios' && { fontWeight: '900' }),
      },
      text: { ...left, ...font('paragraph', '400') },
    },
    [BRAND_IDS.ZAQ]: { subheader: { ...font('subheader', '700'), fontSize: 18, ...upper } },
    [BRAND_IDS.Nobix]: { subheader: capitalized },
  },
  { subheader: upper },
);

export function AuthModal({ navigation, route }: ScreenProps<'AUTH_MODAL'>) {
  const { getAuth } = useAuthorization();

  function start(loginOption: ELoginOptions) {
    navigation.goBack();
    void getAuth({ loginOption });
  }

  const isForPromoCode = route.params?.reason === 'promoCode';

  return (
    <QuestionSheet
      subheader={isForPromoCode ? t('bag.promocode') : t('favorite.addToFavoriteItemsModalTitle')}
      title={t('common.signin')}
      text={isForPromoCode ? t('bag.promoCodeAwaitsSignIn') : t('favorite.addToFavoriteDisclaimer')}
      left={{ text: t('common.createAccount'), onPress: () => start(ELoginOptions.SIGNUP) }}
      right={{ text: t('common.signin'), onPress: () => start(ELoginOptions.SIGNIN) }}
      look={authModalStylesByBrand}
    />
  );
}
