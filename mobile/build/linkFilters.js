const linkPaths = require('../src/navigation/links/linkPaths.json');

const isOnHost = (host) => (value) => String(value).split('/')[2] === host;

/**
 * The https addresses with which Android opens the app. On a host that only serves links that is every address. One that
 * also has pages of the brand keeps them: there, only the links' own paths count, and "/" for a link to a restaurant.
 */
function linkFilters({ LINK_HOSTS = '', ...keys }) {
  const paths = Object.values(linkPaths).flatMap((path) => [{ path: `/${path}` }, { pathPrefix: `/${path}/` }]);
  return LINK_HOSTS.split(/[\s,]+/)
    .filter(Boolean)
    .map((host) => ({
      action: 'VIEW',
      autoVerify: true,
      category: ['BROWSABLE', 'DEFAULT'],
      data: (Object.values(keys).some(isOnHost(host)) ? [{ path: '/' }, ...paths] : [{}]).map((place) => ({
        scheme: 'https',
        host,
        ...place,
      })),
    }));
}

module.exports = { linkFilters };
