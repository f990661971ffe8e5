import { EOrderOption, type PlacePrediction } from '@corvane/core';
import { useEventCallback } from '@corvane/ui-kit';
import { useEffect, useEffectEvent, useRef } from 'react';
import { Keyboard } from 'react-native';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';

export type SearchSubmissionProps = {
  text: string;
  activeTab: EOrderOption;
  /** The place id is "" for a pickup search. */
  onSubmit: (text: string, placeId: string) => void;
  searchList?: readonly PlacePrediction[];
  /** The text that `searchList` was asked for; by default the field's. Suggestions for another text are not used. */
  searchListText?: string;
  /** Gives the suggestions for a text that is submitted before its own have arrived. */
  askForSuggestions?: (text: string) => Promise<readonly PlacePrediction[]>;
};

const addressOf = ({ structured_formatting: parts }: PlacePrediction) =>
  `${parts?.main_text ?? ''} ${parts?.secondary_text ?? ''}`;

/** The return key of the pickup tab. Putting the keyboard away submits as well, but only a text that is new. */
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

/** The return key of the delivery tab. It always names a place: the first suggestion, or the saved address. */
function useDeliverySubmission(props: SearchSubmissionProps) {
  const { text, activeTab, onSubmit, searchList, searchListText = text, askForSuggestions } = props;
  const savedAddress = useAppSelector(select.user.deliverySearchText);
  const savedPlaceId = useAppSelector(select.user.placeId);

  // Compares with the field as it is when an answer arrives, not as it was at the press.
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

/** What the return key does on the tab that is shown. */
export function useSearchSubmission(props: SearchSubmissionProps): () => void {
  const submitPickup = usePickupSubmission(props);
  const submitDelivery = useDeliverySubmission(props);
  return props.activeTab === EOrderOption.DELIVERY ? submitDelivery : submitPickup;
}
