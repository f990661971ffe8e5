import { getAccessibilityLabel, Loader } from '@corvane/ui-kit';

/** Whoever opens it also replaces or closes it. */
export const GeneralLoaderScreen = () => <Loader isActive {...getAccessibilityLabel('', 'loadingAnimation')} />;
