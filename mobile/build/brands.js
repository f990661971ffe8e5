/**
 * What a brand's app is called, how it looks before any of its code runs, and what the system's question says it needs
 * the camera for or saves among the photos. A new brand names another one in `like`: it has that brand's features, look
 * and words wherever the code doesn't name its own id.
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
