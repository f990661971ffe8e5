import { useEventCallback } from '@corvane/ui-kit';
import { useRef, useState } from 'react';
import { queryApi, slices } from '../../../store/appStore';
import { useAppDispatch } from '../../../store/hooks';
import { REFETCH_ONCE } from '../../../store/listeners/refetchOptions';
import { createSearchQueue } from './createSearchQueue';

const TYPING_PAUSE_MS = 300;

/** `suggestedFor` is the text to which the suggestions in Redux belong. */
export function usePlaceSuggestions() {
  const dispatch = useAppDispatch();
  const [queue] = useState(createSearchQueue);
  const [suggestedFor, setSuggestedFor] = useState('');
  const [hasFailed, setHasFailed] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  async function askNow(text: string) {
    clearTimeout(timer.current);
    setHasFailed(false);
    const call = queryApi.endpoints.getSearchedPlaceSuggestions;
    const found = await queue(async () => {
      const { data, isError } = await dispatch(call.initiate(text.trim(), REFETCH_ONCE));
      setHasFailed(isError);
      // After a failure, forget the text, so that the return key requests the suggestions again.
      setSuggestedFor(isError ? '' : text);
      return isError ? undefined : data?.predictions;
    });
    return found ?? [];
  }

  const clear = useEventCallback(() => {
    clearTimeout(timer.current);
    const forget = () => {
      dispatch(slices.geolocation.actions.clearSuggestedLocation());
      setSuggestedFor('');
      setHasFailed(false);
    };
    forget();
    // Clear the suggestions again after the current request, because its response brings new ones.
    void queue(forget);
  });

  function askAfterPause(text: string) {
    clearTimeout(timer.current);
    if (text.trim()) timer.current = setTimeout(() => void askNow(text), TYPING_PAUSE_MS);
    else clear();
  }

  return { suggestedFor, hasFailed, askNow, askAfterPause, clear };
}
