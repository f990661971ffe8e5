/** What a brand's app is called and how it looks before any of its code runs. */
module.exports = {
  Mervos: { id: 'MERVOS', name: "Mervo's", slug: 'mervos', colour: '#981B32' },
  ZAQ: { id: 'ZAQ', name: 'ZAQ', slug: 'zaq', colour: '#FFC600' },
  Nobix: { id: 'NOBIX', name: 'Nobix', slug: 'nobix', colour: '#E40046' },
};
