/** The app's scripts, from a release build or from the development server. */
export const APP_SCRIPT = /\/_expo\/static\/js\/web\/.+\.js$|\/index\.ts\.bundle/;
/** The record of the build's values, which is all that differs between the brands' scripts. */
const BUILD_VALUES = /\{\s*"?BRAND"?:\s*"\w+",\s*"?BRAND_ID"?:[^}]*\}/;

/** Turns a script of any brand's build into one with these values. */
export const withBuildValues = (script: string, values: object) =>
  script.replace(BUILD_VALUES, () => JSON.stringify(values));
