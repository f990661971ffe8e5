import { readContentTarget } from '../../../navigation/links/readContentTarget';
import { useAppDispatch } from '../../../store/hooks';
import { openPage } from '../../../store/openPage';
import { openLink } from '../../../utils/navigation/openLink';

/** The link of a content card's button: to a screen of the app, or to a URL. */
export type CardLink = { routeName?: string; screenName?: string; url?: string };

/**
 * Returns two functions. Each one takes a card's link and returns the press handler of the card's button: one for links
 * to a screen of the app, and one for URLs.
 */
export function useCarouselCardActionHandler() {
  const dispatch = useAppDispatch();

  return {
    getNavigationActionHandler:
      ({ routeName, screenName }: CardLink) =>
      () => {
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
