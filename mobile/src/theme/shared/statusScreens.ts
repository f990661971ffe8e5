import { splash } from '@corvane/platform';
import type { ComponentThemeEntry, ErrorPageProps, ForceAppUpdateProps, ThemeComponents } from '@corvane/ui-kit';
import { EmptyContainer } from '../../assets/images/brandImages';
import { t } from '../../locales/t';
import { centredContent, fullSize } from './boxes';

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

/** The styles of a loader that covers its whole parent. */
export const loaderStyles = commonLoader.SpinnerLoader.baseStyles;

/** The default props of the ui-kit's `ErrorPage`, as an entry for the brands' themes. */
export const errorPage = {
  baseProps: {
    showImage: true,
    emptyImageSource: EmptyContainer,
    retryText: t('components.errorScreen.tryAgain'),
  },
} satisfies ComponentThemeEntry<ErrorPageProps>;

/** The default props of `ForceAppUpdate`, the screen that asks customers to update the app. */
export const commonForceAppUpdateConfigProps: ForceAppUpdateProps = {
  // Hide the splash screen here. Usually, `RootNavigator` does this, but `ForceAppUpdate` is shown instead of
  // `RootNavigator`.
  onMount: () => void splash.hide({ fade: true }).catch(() => {}),
  buttonVariant: 'FilledButton',
};
