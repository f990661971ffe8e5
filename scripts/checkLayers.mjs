// Checks the imports between the layers of mobile/src and mobile/libs. Biome checks those between packages.
import { existsSync } from 'node:fs';
import path from 'node:path';
import { ROOT } from './processes.mjs';
import { readSources } from './sources.mjs';

const SRC = 'mobile/src';
const RELATIVE_IMPORT = /(?:from |import |import\(|require\()'(\.[^']*)'/g;

const isOnTop = (module) => /^(main|app\/|navigation\/(root\/|tabs\/|index))/.test(module);
const isAtBottom = (module) => /^(utils|theme|assets|locales|config|\.\.\/libs)\//.test(module);
const isShared = (module) => /^(components|hooks|utils)\//.test(module);
// screens/lazyScreen.tsx and lazyScreens.ts may import from all features.
const isLazyScreens = (module) => module.startsWith('screens/lazyScreen');
const featureOf = (module) => /^screens\/([^/]+)\//.exec(module)?.[1];
// A list of a stack's routes, such as MenuScreens.tsx, may import other features' screens.
const isStack = (module) => /(Stack|StackScreen|Screens)\.tsx$/.test(module);
const withoutEnding = (module) => module.replace(/(\.(web|ios|android))?\.tsx?$/, '');
const isScreen = (module) => /(Screens?|Modal|Stack)$/.test(module);

const UNTYPED_NAVIGATION = /\bCommonActions\.navigate\(|NavigationProp<RouteParams\b/;
const MAY_NAVIGATE_UNTYPED = ['utils/navigation/openTab.ts', 'screens/checkout/payments/order/checkoutNavigation.ts'];

/** Returns why the file `from` may not import `to`, or `undefined` if it may. Both are paths from mobile/src. */
function objectionTo(from, to) {
  const isFile = ['.ts', '.tsx'].some((ending) => existsSync(path.join(ROOT, SRC, to + ending)));
  if (!isFile && !to.startsWith('..') && existsSync(path.join(ROOT, SRC, to, 'index.ts')))
    return 'import the file that defines it, and not the index.ts of a folder';
  if (isOnTop(from) || isLazyScreens(from)) return undefined;
  if (isLazyScreens(to)) return isStack(from) ? undefined : 'only a stack may import this';
  if (isOnTop(to)) return 'only start-up, the root stack and the tabs may import each other';
  if (isAtBottom(from) && !isAtBottom(to) && !to.startsWith('..'))
    return 'utils, theme, assets, locales, config and libs may import only each other';
  if (/^(store|analytics)\//.test(from) && to.startsWith('components/'))
    return 'store and analytics may not import components';

  const feature = featureOf(to);
  if (!feature || feature === featureOf(from)) return undefined;
  if (!featureOf(from)) return 'only screens may import screens';
  if (isStack(from) && isScreen(to)) return undefined;
  return 'only a stack may import from another feature, and only a screen. Move shared code to components, hooks or utils';
}

/** Finds shared files that only one feature uses, directly or through other shared files. */
function singleFeatureFiles(sources) {
  const readersOf = new Map(sources.map(({ from }) => [withoutEnding(from), new Set()]));
  for (const { from, imports } of sources) for (const to of imports) readersOf.get(to)?.add(withoutEnding(from));

  return [...readersOf.keys()].filter(isShared).flatMap((module) => {
    const users = new Set([module]);
    // The loop also visits the users that it adds.
    for (const user of users) if (isShared(user)) for (const reader of readersOf.get(user)) users.add(reader);
    const last = [...users].filter((user) => !isShared(user) || readersOf.get(user).size === 0);
    const features = new Set(last.map(featureOf));
    const [feature] = features;
    return features.size === 1 && feature
      ? [`${module} is used by only one feature: move it to screens/${feature}`]
      : [];
  });
}

export async function checkLayers() {
  const sources = [...readSources(SRC), ...readSources('mobile/libs')]
    .filter(({ file }) => !file.endsWith('/index.ts'))
    .map(({ file, code }) => {
      const from = path.posix.relative(SRC, file);
      const requests = [...code.matchAll(RELATIVE_IMPORT)].map(([, request]) => request);
      return {
        from,
        code,
        imports: requests.map((request) => path.posix.relative(SRC, path.posix.join(file, '..', request))),
      };
    });
  const breaches = sources.flatMap(({ from, code, imports }) => {
    if (UNTYPED_NAVIGATION.test(code) && !MAY_NAVIGATE_UNTYPED.includes(from))
      return [
        `${from} navigates to a route whose name isn't checked: use openTab for tabs, and openPage for other features' pages`,
      ];
    return imports.flatMap((to) => {
      const objection = objectionTo(from, to);
      return objection ? [`${from} imports ${to}: ${objection}`] : [];
    });
  });
  breaches.push(...singleFeatureFiles(sources));
  if (breaches.length > 0) throw new Error(`in ${SRC}\n${breaches.join('\n')}`);
}
