const fs = require('node:fs');
const path = require('node:path');

const CHOICES = ['BRAND', 'APP_ENV', 'APP_OS', 'BUILD_NUMBER', 'SANDBOX_URL', 'BUILD_KEYS_FILE'];
const CHOICES_FILE = 'buildChoices.json';

/** The native project that this process bundles for, if it does. */
function nativeFolder() {
  const command = process.argv.join(' ');
  // Xcode and Gradle run these two when they bundle a release, with Xcode telling its platform.
  if (/export:embed|getAppConfig/.test(command)) return process.env.PLATFORM_NAME ? 'ios' : 'android';
  return /run:(ios|android)/.exec(command)?.[1];
}

/**
 * The environment variables that decide about a build. A native project is bundled long after it was generated and in
 * whatever environment there is then, so it keeps its own: the script must belong to the icon, name and id around it.
 */
function buildChoices() {
  const file = path.join(__dirname, '..', nativeFolder() ?? '', CHOICES_FILE);
  if (fs.existsSync(file)) return JSON.parse(fs.readFileSync(file, 'utf8'));
  const choices = Object.fromEntries(CHOICES.map((name) => [name, process.env[name]]));
  // npm changes the folder, and leaves the one where its command was typed in INIT_CWD.
  const keysFile = choices.BUILD_KEYS_FILE && path.resolve(process.env.INIT_CWD ?? '', choices.BUILD_KEYS_FILE);
  return { ...choices, BUILD_KEYS_FILE: keysFile };
}

module.exports = { CHOICES_FILE, buildChoices };
