import { EOrderOption, type PlacePrediction } from '@corvane/core';
import { useEventCallback } from '@corvane/ui-kit';
import { useEffect, useEffectEvent, useRef } from 'react';
import { Keyboard } from 'react-native';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';

export type SearchSubmissionProps = {
  text: string;
  activeTab: EOrderOption;
  /** Called with an empty `placeId` for a pickup search. */
  onSubmit: (text: string, placeId: string) => void;
  searchList?: readonly PlacePrediction[];
  /**
   * The text for which `searchList` was loaded. If the field contains another text by now, `searchList` isn't used. The
   * default is the field's text.
   */
  searchListText?: string;
  /** Loads the suggestions for a text that is submitted before they have arrived. */
  askForSuggestions?: (text: string) => Promise<readonly PlacePrediction[]>;
};

const addressOf = ({ structured_formatting: parts }: PlacePrediction) =>
  `${parts?.main_text ?? ''} ${parts?.secondary_text ?? ''}`;

/**
 * Returns the handler for the return key on the pickup tab. When the keyboard closes, a text that wasn't submitted yet
 * is submitted, too.
 */
function usePickupSubmission({ text, activeTab, onSubmit }: SearchSubmissionProps) {
  const submittedText = useRef(text);

  function submit() {
    if (!text.trim()) return;
    submittedText.current = text;
    onSubmit(text, '');
  }

  const fetchStoresPickup = useEffectEvent(() => {
    if (activeTab !== EOrderOption.DELIVERY && text !== submittedText.current) submit();
  });

  useEffect(() => {
    const subscription = Keyboard.addListener('keyboardDidHide', () => fetchStoresPickup());
    return () => subscription.remove();
  }, []);

  return submit;
}

/**
 * Returns the handler for the return key on the delivery tab. A delivery needs the id of a place, so this submits the
 * first suggestion or the saved address, but never just the typed text.
 */
function useDeliverySubmission(props: SearchSubmissionProps) {
  const { text, activeTab, onSubmit, searchList, searchListText = text, askForSuggestions } = props;
  const savedAddress = useAppSelector(select.user.deliverySearchText);
  const savedPlaceId = useAppSelector(select.user.placeId);

  // `useEventCallback` reads the field's current text when the suggestions arrive. If the customer has changed the text
  // since, nothing is submitted.
  const submitPlace = useEventCallback((place: PlacePrediction | undefined, askedText: string) => {
    const isStillWanted = askedText === text && activeTab === EOrderOption.DELIVERY;
    if (place?.place_id && isStillWanted) onSubmit(addressOf(place), place.place_id);
  });

  return async () => {
    if (!text.trim()) return;
    const isListCurrent = searchListText === text;
    if (isListCurrent && searchList?.length) submitPlace(searchList[0], text);
    else if (text === savedAddress && savedPlaceId) onSubmit(text, savedPlaceId);
    else if (!isListCurrent && askForSuggestions) submitPlace((await askForSuggestions(text))[0], text);
  };
}

/** Returns the handler for the return key on the active tab. */
export function useSearchSubmission(props: SearchSubmissionProps): () => void {
  const submitPickup = usePickupSubmission(props);
  const submitDelivery = useDeliverySubmission(props);
  return props.activeTab === EOrderOption.DELIVERY ? submitDelivery : submitPickup;
}
