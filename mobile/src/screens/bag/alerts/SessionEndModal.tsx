import {
  HeaderOne,
  LARGEST_SCALE_IN_SHEETS,
  LargestTextScale,
  Paragraph,
  Subheader1,
  useAppState,
  useDialog,
} from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { logSessionEndModal, logSessionEndModalCTAClick } from '../../../analytics/events/modals';
import { byBrand } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { t } from '../../../locales/t';
import { accentTextColor, palette } from '../../../theme/colors/palette';
import { FilledButton } from '../../../theme/shared/appButtons';
import { centred, font, size, upper } from '../../../theme/textStyle';
import { useCloseAlert } from './useCloseAlert';

/** Says that the session has timed out, and that the customer must fill the bag again. */
export function SessionEndModal() {
  const { isFocused } = useNavigation();
  const close = useCloseAlert();
  useAppState({ onBackground: () => isFocused() && close() });

  const dialogProps = useDialog();

  useEffect(() => {
    logSessionEndModal();
  }, []);

  return (
    <View {...dialogProps} testID="sessionEndModal" style={styles.window}>
      <View style={[styles.sheet, sessionEndModalStyles.sheet]}>
        <LargestTextScale value={LARGEST_SCALE_IN_SHEETS}>
          <View role="heading" accessible aria-label={`${t('sessionModal.header')} ${t('sessionModal.subHeader')}`}>
            <Subheader1 color={accentTextColor} style={sessionEndModalStyles.header}>
              {t('sessionModal.header')}
            </Subheader1>
            <HeaderOne color="common.black" style={[styles.subheader, sessionEndModalStyles.subheader]}>
              {t('sessionModal.subHeader')}
            </HeaderOne>
          </View>
          <Paragraph color="common.black" style={sessionEndModalStyles.body}>
            {t('sessionModal.body')}
          </Paragraph>
          <FilledButton
            text={t('sessionModal.button')}
            onPress={() => close(logSessionEndModalCTAClick)}
            style={styles.button}
          />
        </LargestTextScale>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, justifyContent: 'flex-end' },
  sheet: { paddingTop: 60, paddingHorizontal: 20, backgroundColor: palette.common.white },
  subheader: { marginTop: 4, marginBottom: 16 },
  button: { marginVertical: 40 },
});

const sessionEndModalStyles = byBrand<{
  sheet?: ViewStyle;
  header?: TextStyle;
  subheader?: TextStyle;
  body?: TextStyle;
}>(
  {
    [BRAND_IDS.Mervos]: { header: upper, subheader: { ...upper, ...size(34, 38) } },
    [BRAND_IDS.ZAQ]: {
      header: { ...upper, ...centred },
      subheader: { ...upper, ...centred, ...size(34, 38) },
      body: centred,
    },
    [BRAND_IDS.Nobix]: {
      sheet: { borderTopLeftRadius: 16, borderTopRightRadius: 16 },
      header: { ...font('subheaderItalic'), ...centred },
      subheader: centred,
      body: centred,
    },
  },
  {},
);
