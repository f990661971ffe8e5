const linkPaths = require('../src/navigation/links/linkPaths.json');

/** Without `path` and `pathPrefix`, a filter matches every path. */
const EVERY_PATH = {};

const isOnHost = (host) => (value) => String(value).split('/')[2] === host;

/**
 * Android's filters for the https URLs that open the app. On hosts that also have pages for the browser, only "/" and
 * the paths in linkPaths.json open it.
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
