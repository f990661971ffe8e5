import { fileStorage } from '@corvane/platform';
import { createSliceStorage } from './sliceStorage';

/** Stores the state on phones. In browsers, `stateStorage.web.ts` does. */
export const stateStorage = createSliceStorage(fileStorage);
