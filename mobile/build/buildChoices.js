const fs = require('node:fs');
const path = require('node:path');

const CHOICES = ['BRAND', 'APP_ENV', 'APP_OS', 'BUILD_NUMBER', 'SANDBOX_URL', 'BUILD_KEYS_FILE'];
const CHOICES_FILE = 'buildChoices.json';

/** `undefined` if this process bundles the app for no native project. */
function nativeFolder() {
  const command = process.argv.join(' ');
  // Xcode and Gradle run these two commands when they bundle a release. Only Xcode sets PLATFORM_NAME.
  if (/export:embed|getAppConfig/.test(command)) return process.env.PLATFORM_NAME ? 'ios' : 'android';
  return /run:(ios|android)/.exec(command)?.[1];
}

/**
 * The environment variables of a build. A native project stores them, so that its later builds fit the icon and the id.
 */
function buildChoices() {
  const file = path.join(__dirname, '..', nativeFolder() ?? '', CHOICES_FILE);
  if (fs.existsSync(file)) return JSON.parse(fs.readFileSync(file, 'utf8'));
  const choices = Object.fromEntries(CHOICES.map((name) => [name, process.env[name]]));
  // npm changes the current folder. INIT_CWD is the folder in which the npm command was typed.
  const keysFile = choices.BUILD_KEYS_FILE && path.resolve(process.env.INIT_CWD ?? '', choices.BUILD_KEYS_FILE);
  return { ...choices, BUILD_KEYS_FILE: keysFile };
}

module.exports = { CHOICES_FILE, buildChoices };
