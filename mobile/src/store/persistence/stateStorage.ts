import { fileStorage } from '@corvane/platform';
import { createSliceStorage } from './sliceStorage';

/** For phones. Browsers use `stateStorage.web.ts`. */
export const stateStorage = createSliceStorage(fileStorage);
