/*
 * Configures the full-screen states: loading, error and forced app update.
 */
import { splash } from '@corvane/platform';
import type { ComponentThemeEntry, ErrorPageProps, ForceAppUpdateProps, ThemeComponents } from '@corvane/ui-kit';
import { EmptyContainer } from '../../assets/images/brandImages';
import { t } from '../../locales/t';
import { centredContent, fullSize } from './boxes';

/**
 * `satisfies` checks the entry but keeps its exact type, so `loaderStyles` can read `baseStyles`
 * without a check for undefined.
 */
const commonLoader = {
  SpinnerLoader: {
    baseStyles: {
      container: {
        position: 'absolute',
        flex: 1,
        zIndex: 1,
        ...fullSize,
        ...centredContent,
        backgroundColor: 'common.white',
      },
      content: fullSize,
      spinner: fullSize,
    },
  },
} satisfies ThemeComponents;

/** Covers the whole parent. */
export const loaderStyles = commonLoader.SpinnerLoader.baseStyles;

export const errorPage = {
  baseProps: {
    showImage: true,
    emptyImageSource: EmptyContainer,
    retryText: t('components.errorScreen.tryAgain'),
  },
} satisfies ComponentThemeEntry<ErrorPageProps>;

/**
 * `onMount` doesn't wait for the splash screen to fade. A failed `hide` is ignored, so it causes
 * no unhandled rejection.
 */
export const commonForceAppUpdateConfigProps: ForceAppUpdateProps = {
  // Usually, `RootNavigator` hides the splash screen, but `ForceAppUpdate` is shown instead of it.
  onMount: () => void splash.hide({ fade: true }).catch(() => {}),
  buttonVariant: 'FilledButton',
};
