import { phone } from '@corvane/platform/testing';
import { fireEvent, screen } from '@testing-library/react-native';
import type { LocationsParams } from '../src/config/navigation/params/locations';
import { openScreen } from './openScreen';

/** The phone shares its position, by default downtown Chicago. */
export function openStoreList(visit?: Parameters<typeof openScreen>[2], params: LocationsParams = {}) {
  phone.permissions.location = 'granted';
  return openScreen('LOCATIONS', params, visit);
}

/** Doesn't submit the search. */
export const typeSearch = (text: string) => fireEvent.changeText(screen.getByTestId('searchBar'), text);

/** Doesn't wait for the response. */
export function submitSearch(text: string) {
  typeSearch(text);
  fireEvent(screen.getByTestId('searchBar'), 'submitEditing');
}

/** The titles of all toasts in this test, oldest first. */
export const toastTexts = () => phone.toasts.map(({ text1 }) => text1);
