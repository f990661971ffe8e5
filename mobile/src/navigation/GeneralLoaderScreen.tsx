import { getAccessibilityLabel, Loader } from '@corvane/ui-kit';

/** A loader over the whole screen. The code that opens it must also close or replace it. */
export const GeneralLoaderScreen = () => <Loader isActive {...getAccessibilityLabel('', 'loadingAnimation')} />;
