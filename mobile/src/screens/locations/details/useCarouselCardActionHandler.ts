import { readContentTarget } from '../../../navigation/links/readContentTarget';
import { useAppDispatch } from '../../../store/hooks';
import { openPage } from '../../../store/openPage';
import { openLink } from '../../../utils/navigation/openLink';

/** A content card's button leads either to a screen or to an address. */
export type CardLink = { routeName?: string; screenName?: string; url?: string };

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
