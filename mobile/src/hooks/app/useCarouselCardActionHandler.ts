/*
 * Turns a content card's link into a press handler, for a screen inside the app or for an external
 * address. A link without the needed field gives a handler that does nothing.
 */
import { CommonActions, useNavigation } from '@react-navigation/native';
import { openLink } from '../../utils/openLink';

/** A content card's button leads either to a screen or to an address. */
export type CardLink = { routeName?: string; screenName?: string; url?: string };

export function useCarouselCardActionHandler() {
  const navigation = useNavigation();
  const open = (name: string, params?: object) =>
    navigation.dispatch(CommonActions.navigate(name, params, { pop: true }));

  return {
    getNavigationActionHandler:
      ({ routeName, screenName }: CardLink) =>
      () => {
        // With a route, `screenName` is the screen nested inside it.
        if (routeName) open(routeName, { screen: screenName });
        else if (screenName) open(screenName);
      },
    getExternalNavigationActionHandler:
      ({ url }: CardLink) =>
      () => {
        if (url) void openLink(url);
      },
  };
}
