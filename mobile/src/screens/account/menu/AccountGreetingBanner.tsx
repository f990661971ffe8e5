/*
 * Greets the customer by name at the top of the account menu, in white text on a brand colour or,
 * at ZAQ, on a picture. The name comes from the store, so the greeting follows a change of the
 * profile. The brand decides the rest: ZAQ drops the title and writes the greeting in capitals,
 * and Mervos fills the welcome text with a translated label where the others use their brand ID.
 */
import { os } from '@corvane/platform';
import { CardTitle, Image, Paragraph, ParagraphStrong } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { ZAQAccountBanner } from '../../../assets/images/pictures';
import { BuildConfig } from '../../../config/BuildConfig';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { colors } from '../../../theme/colors/colors';
import { capitalized, size, upper } from '../../../theme/textStyle';
import { tidyGreeting } from '../../../utils/texts/tidyGreeting';

const { Mervos, ZAQ } = BRAND_IDS;

export function AccountGreetingBanner() {
  const name = useAppSelector(select.user.name);

  // The picture has to come before the texts. It is positioned absolutely and fills the banner, so
  // as a later sibling it would cover them.
  return (
    <View style={styles.topBanner}>
      {isBrandIn(ZAQ) ? <Image source={ZAQAccountBanner} resizeMode="cover" style={styles.picture} /> : null}
      <View style={[styles.texts, isBrandIn(ZAQ) && styles.besideStripes]}>
        {isBrandIn(ZAQ) ? null : (
          <CardTitle color="common.white" style={styles.title}>
            {t('account.myAccount')}
          </CardTitle>
        )}
        <ParagraphStrong color="common.white" style={styles.greeting}>
          {tidyGreeting(`${t('more.greetingWord')} ${name}!`)}
        </ParagraphStrong>
        <Paragraph color="common.white">
          {t('account.accountWelcome', { brand: isBrandIn(Mervos) ? t('brandLabel') : BuildConfig.BRAND_ID })}
        </Paragraph>
      </View>
    </View>
  );
}

/**
 * `paddingRight` wins over `paddingHorizontal`, so at ZAQ the texts keep 20 on the left but get 44
 * on the right.
 */
const styles = StyleSheet.create({
  topBanner: { backgroundColor: colors.bannerBackgroundColor },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  texts: { paddingHorizontal: 20, paddingVertical: 24, gap: 6 },
  besideStripes: { paddingRight: 44 },
  title: {
    ...size(28, 32),
    textAlign: 'left',
    marginBottom: 6,
    ...(isBrandIn(Mervos) && { fontFamily: 'MervosSirloin-Regular', ...(os === 'ios' && { fontWeight: '900' }) }),
  },
  greeting: { ...size(18, 24), ...(isBrandIn(ZAQ) ? upper : capitalized) },
});
