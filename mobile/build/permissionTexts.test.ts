import { execFileSync } from 'node:child_process';
import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { BRANDS } from '../../testing/setBuild';

const APP = path.join(__dirname, '..');

function run(command: string, options: string[], env = {}) {
  const args = [require.resolve(command), ...options, '--json'];
  return JSON.parse(
    execFileSync(process.execPath, args, { cwd: APP, env: { ...process.env, ...env }, encoding: 'utf8' }),
  );
}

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

/** What Apple looks for in an app's code, and the text that it then wants. */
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
    const { infoPlist } = run('expo/bin/cli', ['config', '--type', 'introspect'], { BRAND }).ios;
    expect([BRAND, [...wanted].filter((text) => !infoPlist[text])]).toEqual([BRAND, []]);
  }
});
