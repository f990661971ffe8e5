import { Banner, Icon, Text, Touchable } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { byBrand } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { t } from '../../../locales/t';
import { slices } from '../../../store/appStore';
import { useAppDispatch } from '../../../store/hooks';
import { brandedCommonStyle } from '../../../theme/brandedCommonStyle';
import { colors } from '../../../theme/colors/colors';
import { theme } from '../../../theme/navigationTheme';

const { errorRed, accent, white } = theme.light.colors;
const DEFAULT_BACKGROUND = byBrand({ [BRAND_IDS.Nobix]: errorRed }, accent);

type Props = {
  primaryText: string;
  isAlertBannerDismissible: boolean;
  alertBannerBackgroundColor?: string;
  alertBannerTextColor?: string;
};

/** Despite the name, can show any alert. The alert for the whole app is `CmsAlertBanner`. */
export function GlobalAlertBanner(props: Props) {
  const { primaryText, isAlertBannerDismissible, alertBannerBackgroundColor, alertBannerTextColor } = props;
  const dispatch = useAppDispatch();

  return (
    <Banner height="auto" backgroundColor={alertBannerBackgroundColor || DEFAULT_BACKGROUND} style={styles.banner}>
      <View style={styles.row}>
        <View style={styles.message}>
          <Icon name="informational" size={18} color={white} />
          <Text
            testID="alertBannerMessage"
            style={[styles.text, !!alertBannerTextColor && { color: alertBannerTextColor }]}
          >
            {primaryText}
          </Text>
        </View>
        {isAlertBannerDismissible ? (
          <Touchable
            accessibilityLabel={t('common.close')}
            hitSlop={12}
            onPress={() => dispatch(slices.globalAlertBanner.actions.showGlobalAlertBanner(false))}
            style={styles.close}
          >
            <Icon name="close" size={14} color={white} />
          </Touchable>
        ) : null}
      </View>
    </Banner>
  );
}

const styles = StyleSheet.create({
  banner: { zIndex: 1 },
  row: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginVertical: 13,
    marginLeft: 33,
    marginRight: 20,
  },
  message: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  text: {
    ...brandedCommonStyle.paragraphSmallStrong,
    flex: 1,
    marginLeft: 12,
    color: colors.filledBtnText,
    lineHeight: 18,
    textAlign: 'center',
  },
  close: { marginLeft: 28, padding: 5 },
});
