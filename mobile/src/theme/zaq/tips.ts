import type { ThemeComponents } from '@corvane/ui-kit';
import { mergeStyles } from '../shared/mergeStyles';
import { baseTip, sharedTipStyles } from '../shared/tips';

const bold = { font: 'primary.bold', color: 'common.black' };

/** ZAQ's theme for the row of amounts from which customers choose a tip, such as $2. */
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
