import type { ThemeStyles } from '@corvane/ui-kit';
import { t } from '../../locales/t';
import { zaqPalette as palette } from '../colors/zaq';
import { centred, size, upper } from '../textStyle';
import { centredContent } from './boxes';

export const baseTip = { Tip: { baseProps: { noTipText: t('tip.noTip') } } };

/** With ZAQ's colors, most of which Nobix's theme overrides. */
export const sharedTipStyles: ThemeStyles = {
  tipsContainer: { flexDirection: 'row', minHeight: 56, borderWidth: 1, borderColor: palette.grey[4], borderRadius: 2 },
  errorColor: { borderColor: palette.error.main },
  errorContainer: { flexDirection: 'row', justifyContent: 'flex-end', marginVertical: 4 },
  errorText: { fontSize: 12, textAlign: 'right', color: palette.error.main },
  titleSubtitleContainer: { flex: 1, ...centredContent, borderColor: palette.grey[4] },
  titleSubtitleHeaderText: { fontSize: 18 },
  titleSubtitleSubheaderText: { fontSize: 12 },
  tipFirstText: { ...size(12, 13), ...centred, color: palette.grey[6] },
  activeTipText: { color: palette.common.white },
  activeTipBackground: { backgroundColor: palette.common.black },
  tipCustomContainer: centredContent,
  customTip: { flex: 1.5, paddingHorizontal: 8 },
  button: { flex: 1, alignSelf: 'stretch' },
  text: { fontSize: 16, ...upper },
  textSmall: { fontSize: 12, ...upper },
  moneyInputContainer: {
    flexDirection: 'row',
    ...centredContent,
    width: '100%',
    borderRadius: 2,
    paddingHorizontal: 4,
  },
  currencyText: { fontSize: 16 },
  inputText: { fontSize: 16 },
};
