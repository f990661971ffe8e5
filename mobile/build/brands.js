/**
 * What a build needs to know about each brand: its names, the colour of its icon and splash screen, and the reasons
 * that the system shows when it asks for the camera and the photo library. A new brand names an existing one in `like`.
 * It then has that brand's features, look and texts, except where the code names the new brand's own id.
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
