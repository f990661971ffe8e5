import { getAccessibilityLabel, Loader } from '@corvane/ui-kit';

/** The code that opens this loader must also close or replace it. */
export const GeneralLoaderScreen = () => <Loader isActive {...getAccessibilityLabel('', 'loadingAnimation')} />;
