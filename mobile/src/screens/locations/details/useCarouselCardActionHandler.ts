/*
 * Builds press handlers for card buttons, one for pages inside the app and one for external links.
 * Nothing is resolved until the press, and a link without a usable target does nothing.
 */
import { readContentTarget } from '../../../navigation/links/readContentTarget';
import { useAppDispatch } from '../../../store/hooks';
import { openPage } from '../../../store/openPage';
import { openLink } from '../../../utils/navigation/openLink';

export type CardLink = { routeName?: string; screenName?: string; url?: string };

/** Each function takes a button's link, and returns a press handler. */
export function useCarouselCardActionHandler() {
  const dispatch = useAppDispatch();

  return {
    getNavigationActionHandler:
      ({ routeName, screenName }: CardLink) =>
      () => {
        // With a route name, the screen name becomes a parameter of that route. Alone, the screen
        // name is itself the target.
        const target = routeName
          ? readContentTarget(routeName, { screen: screenName })
          : screenName && readContentTarget(screenName);
        if (target) dispatch(openPage(target));
      },
    getExternalNavigationActionHandler:
      ({ url }: CardLink) =>
      () => {
        if (url) void openLink(url);
      },
  };
}
