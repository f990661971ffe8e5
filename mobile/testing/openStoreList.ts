import { phone } from '@corvane/platform/testing';
import { fireEvent, screen } from '@testing-library/react-native';
import type { LocationsParams } from '../src/config/navigation/params/locations';
import { openScreen } from './openScreen';

/** Opens the store list on a phone that shares its position, by default downtown Chicago. */
export function openStoreList(visit?: Parameters<typeof openScreen>[2], params: LocationsParams = {}) {
  phone.permissions.location = 'granted';
  return openScreen('LOCATIONS', params, visit);
}

/** Types into the search field of the store list, but doesn't submit the search. */
export const typeSearch = (text: string) => fireEvent.changeText(screen.getByTestId('searchBar'), text);

/** Types a search and presses the return key, without waiting for the response. */
export function submitSearch(text: string) {
  typeSearch(text);
  fireEvent(screen.getByTestId('searchBar'), 'submitEditing');
}

/** Returns the titles of all toasts that the app has shown in this test, oldest first. */
export const toastTexts = () => phone.toasts.map(({ text1 }) => text1);
