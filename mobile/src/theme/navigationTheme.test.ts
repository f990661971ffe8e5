import { loadAs } from '../../../testing/loadAs';

it.each([
  ['Mervos', { header: '#DC0032', tint: '#FFFFFF', background: '#FFFFFF', errorSecondary: '#C31B24' }],
  ['ZAQ', { header: '#382E2C', text: '#382E2C', picksAccent: '#EBEAEA', green: '#328500' }],
  ['Nobix', { header: '#FFFFFF', activeTint: '#E40046', icon: '#285780', primary: '#E40046' }],
] as const)("merges %s's navigation colours over its other colours and the library's", (brand, expected) => {
  const { theme }: typeof import('./navigationTheme') = loadAs(brand, () => require('./navigationTheme'));
  expect(theme.light.colors).toMatchObject(expected);
});
