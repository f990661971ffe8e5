/** Matches the URLs of the app's scripts, from a release build or from the development server. */
export const APP_SCRIPT = /\/_expo\/static\/js\/web\/.+\.js$|\/index\.ts\.bundle/;
/** Matches the object with the build values, such as the brand, in the app's script. */
const BUILD_VALUES = /\{\s*"?BRAND"?:\s*"\w+",\s*"?BRAND_ID"?:[^}]*\}/;

/**
 * Replaces the values that were set when the app was built, such as the brand. So one build can be tested as each
 * brand.
 */
export const withBuildValues = (script: string, values: object) =>
  script.replace(BUILD_VALUES, () => JSON.stringify(values));
