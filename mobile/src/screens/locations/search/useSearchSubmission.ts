import { EOrderOption, type PlacePrediction } from '@corvane/core';
import { useEventCallback } from '@corvane/ui-kit';
import { useEffect, useEffectEvent, useRef } from 'react';
import { Keyboard } from 'react-native';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';

export type SearchSubmissionProps = {
  text: string;
  activeTab: EOrderOption;
  /** For pickup, `placeId` is empty. For delivery, the app checks whether a restaurant delivers to this place. */
  onSubmit: (text: string, placeId: string) => void;
  searchList?: readonly PlacePrediction[];
  /** `searchList` is only used for this text. */
  searchListText?: string;
  /** Called if the customer submits the text before its suggestions have loaded. */
  askForSuggestions?: (text: string) => Promise<readonly PlacePrediction[]>;
};

const addressOf = ({ structured_formatting: parts }: PlacePrediction) =>
  `${parts?.main_text ?? ''} ${parts?.secondary_text ?? ''}`;

/** Also submits new text when the keyboard closes. */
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

/** Submits a suggested or saved address, because typed text lacks the required `placeId`. */
function useDeliverySubmission(props: SearchSubmissionProps) {
  const { text, activeTab, onSubmit, searchList, searchListText = text, askForSuggestions } = props;
  const savedAddress = useAppSelector(select.user.deliverySearchText);
  const savedPlaceId = useAppSelector(select.user.placeId);

  // The customer may have changed `text` while the suggestions loaded, so read the latest one.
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

export function useSearchSubmission(props: SearchSubmissionProps): () => void {
  const submitPickup = usePickupSubmission(props);
  const submitDelivery = useDeliverySubmission(props);
  return props.activeTab === EOrderOption.DELIVERY ? submitDelivery : submitPickup;
}
