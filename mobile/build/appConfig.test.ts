import { execFileSync } from 'node:child_process';
import { mkdtempSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { BRANDS } from '../../testing/setBuild';

const { buildKeys } = require('./buildKeys');

const APP = path.join(__dirname, '..');

function run(command: string, options: string[], env = {}) {
  const args = [require.resolve(command), ...options, '--json'];
  return JSON.parse(
    execFileSync(process.execPath, args, { cwd: APP, env: { ...process.env, ...env }, encoding: 'utf8' }),
  );
}

const introspect = (env: object) => run('expo/bin/cli', ['config', '--type', 'introspect'], env);

const linked = (list: string) => run('expo-modules-autolinking/bin/expo-modules-autolinking', [list, '-p', 'ios']);

function foldersOfLinkedLibraries(): string[] {
  const modules: { pods: { podspecDir: string }[] }[] = linked('resolve').modules;
  const libraries: { root: string }[] = Object.values(linked('react-native-config').dependencies);
  return [
    ...modules.flatMap(({ pods }) => pods.map(({ podspecDir }) => podspecDir)),
    ...libraries.map(({ root }) => root),
  ];
}

const readSources = (folder: string) =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((file) => /\.(swift|mm?|h)$/.test(file) && !file.includes('node_modules'))
    .map((file) => readFileSync(path.join(folder, file), 'utf8').replace(/\/\/.*/g, ''))
    .join('\n');

/** For each of these classes that Apple finds in an app's code, it requires a text in Info.plist. */
const WANTED_FOR = {
  AVCaptureDevice: 'NSCameraUsageDescription',
  AVAudioRecorder: 'NSMicrophoneUsageDescription',
  ATTrackingManager: 'NSUserTrackingUsageDescription',
  CBCentralManager: 'NSBluetoothAlwaysUsageDescription',
  CLLocationManager: 'NSLocationWhenInUseUsageDescription',
  CMMotionActivityManager: 'NSMotionUsageDescription',
  CNContactStore: 'NSContactsUsageDescription',
  EKEventStore: 'NSCalendarsUsageDescription',
  LAContext: 'NSFaceIDUsageDescription',
  MPMediaLibrary: 'NSAppleMusicUsageDescription',
  PHPhotoLibrary: 'NSPhotoLibraryUsageDescription',
  SFSpeechRecognizer: 'NSSpeechRecognitionUsageDescription',
};

test('each brand’s app has a text for every permission that its libraries’ sources name', () => {
  const sources = foldersOfLinkedLibraries().map(readSources).join('\n');
  const wanted = new Set([
    ...(sources.match(/NS\w+UsageDescription/g) ?? []),
    ...Object.entries(WANTED_FOR).flatMap(([name, text]) => (sources.includes(name) ? text : [])),
  ]);
  expect([...wanted]).toEqual(expect.arrayContaining(['NSMotionUsageDescription', 'NSPhotoLibraryUsageDescription']));

  for (const BRAND of BRANDS) {
    const { infoPlist } = introspect({ BRAND }).ios;
    expect([BRAND, [...wanted].filter((text) => !infoPlist[text])]).toEqual([BRAND, []]);
  }
});

test('on iOS and Android, a URL scheme with the app’s id on that system opens the app', () => {
  const ids = { APP_BUNDLE_ID: 'example.iphone', APP_ANDROID_BUNDLE_ID: 'example.android' };
  const BUILD_KEYS_FILE = path.join(mkdtempSync(path.join(tmpdir(), 'keys-')), 'keys.json');
  writeFileSync(BUILD_KEYS_FILE, JSON.stringify({ ...buildKeys({ SANDBOX_URL: 'https://api.example' }), ...ids }));
  const { ios, _internal } = introspect({ BUILD_KEYS_FILE });

  expect(ios.infoPlist.CFBundleURLTypes).toEqual([{ CFBundleURLSchemes: ['mervos', 'example.iphone.dev'] }]);
  const { activity } = _internal.modResults.android.manifest.manifest.application[0];
  const schemes = JSON.stringify(activity).match(/(?<="android:scheme":")[^"]+/g);
  expect(schemes).toEqual(['mervos', 'example.android.dev', 'https']);
});
