import { fileStorage } from '@corvane/platform';
import { createSectionStorage } from './sectionStorage';

export const stateStorage = createSectionStorage(fileStorage);
