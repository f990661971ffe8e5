/**
 * A new brand names an existing one in `like`, whose features, look and texts it then has, except where the code names
 * the new brand's own id.
 */
module.exports = {
  Mervos: { id: 'MERVOS', name: "Mervo's", slug: 'mervos', colour: '#981B32' },
  ZAQ: {
    id: 'ZAQ',
    name: 'ZAQ',
    slug: 'zaq',
    colour: '#FFC600',
    camera: 'to scan your receipt',
  },
  Nobix: {
    id: 'NOBIX',
    name: 'Nobix',
    slug: 'nobix',
    colour: '#E40046',
    camera: 'to take your profile picture',
    savesPhotos: 'your receipt',
  },
};
