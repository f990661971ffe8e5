import { fileStorage } from '@corvane/platform';
import { createSliceStorage } from './sliceStorage';

export const stateStorage = createSliceStorage(fileStorage);
