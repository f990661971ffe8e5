// Finds browser APIs that the oldest supported browsers lack, which TypeScript accepts.
import { createRequire } from 'node:module';
import path from 'node:path';
import { API } from 'typescript/sync';
import { ROOT } from './processes.mjs';
import { readSources } from './sources.mjs';

const require = createRequire(import.meta.url);
const { api, javascript } = require('@mdn/browser-compat-data');
const { browserslist } = require('../mobile/package.json');

const FOLDERS = ['format', 'core', 'platform', 'ui-kit', 'mobile/src', 'mobile/libs'];
const FOR_PHONES = /\.(ios|android|native)\.tsx?$/;

/** The app also works without these. */
const OPTIONAL = ['Navigator.share', 'Navigator.userActivation', 'UserActivation.isActive', 'KeyboardEvent.repeat'];

const OLDEST = browserslist.map((query) => {
  const [, name, version] = /^(\w+) >= ([\d.]+)$/.exec(query);
  return { browser: name === 'ios_saf' ? 'safari_ios' : name, version: Number(version) };
});

/** Can miss an API that a browser never added, such as `navigator.vibrate` in Safari. */
const isTooNew = ({ __compat: compat }) =>
  OLDEST.some(({ browser, version }) => {
    const [latest] = [compat?.support[browser]].flat();
    return Number.parseFloat(latest?.version_added) > version;
  });

/** `checkVisibility` → `['Element']` stands for `Element.checkVisibility`. */
const tooNew = new Map();

for (const [type, { __compat, ...members }] of Object.entries({ ...javascript.builtins, ...api })) {
  // Old browsers lack some whole types, such as `Navigation`.
  for (const [name, entry] of [[type, { __compat }], ...Object.entries(members)]) {
    const member = name.replace(/_static$/, '');
    if (isTooNew(entry)) tooNew.set(member, [...(tooNew.get(member) ?? []), type]);
  }
}

function findInSource({ file, code }, checker) {
  const places = [...code.matchAll(/\w+/g)].filter(([word]) => tooNew.has(word)).map(({ index }) => index);
  const symbols = checker.getSymbolAtPosition(path.join(ROOT, file), places);
  return symbols.flatMap((symbol, place) => {
    const isBrowsers = symbol?.declarations.some((declaration) => /\/lib\.[\w.]+\.d\.ts$/.test(declaration.path));
    if (!isBrowsers) return [];
    const type = symbol.getParent()?.name.replace(/Constructor$/, '');
    const name = type ? `${type}.${symbol.name}` : symbol.name;
    const isFound = tooNew.get(symbol.name)?.includes(type ?? symbol.name) && !OPTIONAL.includes(name);
    return isFound ? `${file}:${code.slice(0, places[place]).split('\n').length} ${name}` : [];
  });
}

export async function checkBrowserApis() {
  const compiler = new API({ cwd: ROOT });
  const [project] = compiler.createSnapshot({ openProjects: [path.join(ROOT, 'tsconfig.json')] }).getProjects();
  const found = FOLDERS.flatMap(readSources)
    .filter(({ file }) => !FOR_PHONES.test(file))
    .flatMap((source) => findInSource(source, project.checker));
  compiler.close();
  if (found.length > 0) throw new Error(`some of the browsers ${browserslist.join(', ')} lack\n${found.join('\n')}`);
}
