/** The URLs of the app's scripts, from a release build or from the development server. */
export const APP_SCRIPT = /\/_expo\/static\/js\/web\/.+\.js$|\/index\.ts\.bundle/;
const BUILD_VALUES = /\{\s*"?BRAND"?:\s*"\w+",\s*"?BRAND_ID"?:[^}]*\}/;

/** Replaces the build values, such as the brand, so that one build can be tested as each brand. */
export const withBuildValues = (script: string, values: object) =>
  script.replace(BUILD_VALUES, () => JSON.stringify(values));
