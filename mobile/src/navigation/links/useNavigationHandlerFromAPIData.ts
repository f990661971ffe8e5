import { type AppLinkCta, EAppLinkAction, EAppLinkDispatchType, ELoginOptions } from '@corvane/core';
import { links } from '@corvane/platform';
import { logBannerCTAEvent, logBannerEvents } from '../../analytics/events/banners';
import { OPTIMIZELY_EVENTS } from '../../analytics/experiments/experimentVocabulary';
import { useOptimizely } from '../../analytics/experiments/useOptimizely';
import type { ERouteNames } from '../../analytics/vocabulary/ERouteNames';
import { BANNER_TYPE } from '../../analytics/vocabulary/parameterValues';
import { BuildConfig } from '../../config/BuildConfig';
import { useAuthorization } from '../../hooks/account/useAuthorization';
import { t } from '../../locales/t';
import { slices } from '../../store/appStore';
import { useAppDispatch } from '../../store/hooks';
import { openPage } from '../../store/openPage';
import { openLink } from '../../utils/navigation/openLink';
import { getPathInApp } from './getPathInApp';
import { readContentTarget } from './readContentTarget';

const AS_IF_CLICKED = { '+clicked_branch_link': true, '+is_first_session': false, '+match_guaranteed': false };

/** A URL without a scheme is a path on the brand's web site. */
const SCHEME = /^[a-z][a-z\d+.-]*:/i;

async function openOutsideApp(url: string) {
  if (await links.canOpen(url).catch(() => false)) await openLink(url);
}

/** Returns the press handler for a call to action from the back end, such as a banner's button. */
export function useNavigationHandlerFromAPIData(
  originalRoute: ERouteNames,
  cta?: AppLinkCta | unknown[] | null,
  bannerName?: string,
  linkText?: string,
): () => void {
  const dispatch = useAppDispatch();
  const { getAuth } = useAuthorization();
  const { handleEventTrack } = useOptimizely();

  const logPress = () => logBannerCTAEvent(bannerName, BANNER_TYPE.HERO, linkText, t('common.homeScreen'));

  function signIn() {
    handleEventTrack(OPTIMIZELY_EVENTS.SIGN_IN_CLICK);
    logPress();
    getAuth({ loginOption: ELoginOptions.SIGNIN, originalRoute });
  }

  function signUp() {
    getAuth({ loginOption: ELoginOptions.SIGNUP, originalRoute });
    handleEventTrack(OPTIMIZELY_EVENTS.SIGN_UP_CLICK);
    logBannerEvents();
    logPress();
  }

  function openScreen({ name, params }: NonNullable<AppLinkCta['navigation']>) {
    const target = name ? readContentTarget(name, params) : undefined;
    if (target) dispatch(openPage(target));
  }

  function openUrl(urlOrPath: string) {
    const url = SCHEME.test(urlOrPath) ? urlOrPath : `${BuildConfig.WEB_URL}/${urlOrPath.replace(/^\//, '')}`;
    const path = getPathInApp(url);
    if (!path) return void openOutsideApp(url);
    const params = { $deeplink_path: path, ...AS_IF_CLICKED };
    // The `DeepLinkHandler` follows this link.
    dispatch(slices.deeplink.actions.setDeeplinkData({ error: false, params }));
  }

  return () => {
    // Ignore lists of actions, which `useTileAction` runs.
    if (!cta || Array.isArray(cta)) return;
    const { appAction, dispatchType, navigation, additionalData } = cta;
    const url = additionalData?.nameInUrl;

    if (appAction === EAppLinkAction.DISPATCH) {
      if (dispatchType === EAppLinkDispatchType.SIGN_IN) signIn();
      else if (dispatchType === EAppLinkDispatchType.SIGN_UP) signUp();
      else if (dispatchType === EAppLinkDispatchType.EXTERNAL_LINK && url) openUrl(url);
    } else if (appAction === EAppLinkAction.NAVIGATE) {
      if (url) openUrl(url);
      else if (navigation) openScreen(navigation);
    }
  };
}
