import type { ThemeComponents } from '@corvane/ui-kit';
import { mergeStyles } from '../shared/mergeStyles';
import { baseTip, sharedTipStyles } from '../shared/tips';

const bold = { font: 'primary.bold', color: 'common.black' };

export const zaqTips: ThemeComponents = {
  ...baseTip,
  Tips: {
    baseStyles: mergeStyles(sharedTipStyles, {
      errorText: { font: 'primary.main' },
      titleSubtitleHeaderText: bold,
      titleSubtitleSubheaderText: bold,
      tipFirstText: { font: 'primary.main' },
      text: { ...bold, fontSize: 18 },
      textSmall: { font: 'primary.bold' },
      currencyText: bold,
      inputText: bold,
    }),
  },
};
