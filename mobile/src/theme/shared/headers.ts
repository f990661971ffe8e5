/*
 * Holds the shared entries of navigation header buttons and the layout styles of page headers. The
 * labels are translated once, when the module loads.
 */
import type { ThemeComponents, ThemeStyles } from '@corvane/ui-kit';
import { t } from '../../locales/t';
import { centredRow } from './boxes';

export const commonNavHeaders: ThemeComponents = {
  HeaderButton: {
    baseProps: { arrowIconA11yLabel: t('back.arrowIcon'), kebabIconA11yLabel: t('moreOptions.kebabIcon') },
  },
  HeaderButtonLeft: { baseProps: { iconName: 'arrow-left' } },
};

/**
 * 85 is a minimum, so a taller title can stretch the header.
 */
export const commonLayoutHeaderStyles: ThemeStyles = {
  container: { minHeight: 85, justifyContent: 'space-between' },
  headerContainer: { flexGrow: 1, ...centredRow, justifyContent: 'space-between', marginHorizontal: 20 },
  header: { marginTop: 8 },
  separator: { marginHorizontal: 20 },
};
