import { readContentTarget } from '../../../navigation/links/readContentTarget';
import { useAppDispatch } from '../../../store/hooks';
import { openPage } from '../../../store/openPage';
import { openLink } from '../../../utils/navigation/openLink';

/** The link of a content card's button: to a screen of the app, or to a URL. */
export type CardLink = { routeName?: string; screenName?: string; url?: string };

/** Returns two functions that create the press handler of a card's button: for links to a screen, and for URLs. */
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
