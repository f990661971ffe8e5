import { readContentTarget } from '../../../navigation/links/readContentTarget';
import { useAppDispatch } from '../../../store/hooks';
import { openPage } from '../../../store/openPage';
import { openLink } from '../../../utils/navigation/openLink';

/** The link of a promotion card's button: to a screen of the app, or to a URL. */
export type CardLink = { routeName?: string; screenName?: string; url?: string };

/**
 * Returns functions for the buttons of a carousel's cards, such as a restaurant's promotions. Each function takes a
 * button's link, and returns a press handler that opens the link.
 */
export function useCarouselCardActionHandler() {
  const dispatch = useAppDispatch();

  return {
    /** Returns a press handler that opens a screen of the app. */
    getNavigationActionHandler:
      ({ routeName, screenName }: CardLink) =>
      () => {
        const target = routeName
          ? readContentTarget(routeName, { screen: screenName })
          : screenName && readContentTarget(screenName);
        if (target) dispatch(openPage(target));
      },
    /** Returns a press handler that opens a URL. */
    getExternalNavigationActionHandler:
      ({ url }: CardLink) =>
      () => {
        if (url) void openLink(url);
      },
  };
}
