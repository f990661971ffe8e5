const linkPaths = require('../src/navigation/links/linkPaths.json');

/** A filter without `path` and `pathPrefix` matches every path. */
const EVERY_PATH = {};

const isOnHost = (host) => (value) => String(value).split('/')[2] === host;

/**
 * Returns Android's filters for the https URLs that open the app. Some hosts also have pages for the browser, such as
 * the terms of use. There, only the paths in linkPaths.json and "/" open the app. Links to restaurants use "/".
 */
function linkFilters({ LINK_HOSTS = '', ...keys }) {
  const paths = Object.values(linkPaths).flatMap((path) => [{ path: `/${path}` }, { pathPrefix: `/${path}/` }]);
  const hosts = LINK_HOSTS.split(/[\s,]+/).filter(Boolean);
  return hosts.map((host) => {
    const hasOtherPages = Object.values(keys).some(isOnHost(host));
    const places = hasOtherPages ? [{ path: '/' }, ...paths] : [EVERY_PATH];
    return {
      action: 'VIEW',
      autoVerify: true,
      category: ['BROWSABLE', 'DEFAULT'],
      data: places.map((place) => ({ scheme: 'https', host, ...place })),
    };
  });
}

module.exports = { linkFilters };
