import { isDeepEqual } from '@corvane/core';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';

/** The bag's one suggested deal. It keeps its identity through changes of the bag that leave it as it is. */
export const useActiveAutoSuggestion = () => useAppSelector(select.bag.activeSuggestion, isDeepEqual);
