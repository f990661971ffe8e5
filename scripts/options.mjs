import { parseArgs } from 'node:util';
import brands from '../mobile/build/brands.js';
import { buildKeys } from '../mobile/build/buildKeys.js';

export const BRAND_OPTION = { type: 'string', default: 'Mervos', help: Object.keys(brands).join(', ') };

/** Ends the command with a sentence that says what to do: a stack trace would hide it. */
export function refuse(sentence) {
  console.error(sentence);
  process.exit(1);
}

function describe(command, options) {
  const rows = Object.entries(options).map(([name, { help, default: usual }]) => {
    return `  --${name.padEnd(9)} ${help}${usual ? ` (${usual} when not given)` : ''}`;
  });
  return [`${command} -- [options]`, ...rows].join('\n');
}

/** The values of a command's options, whose `help` is what `--help` prints. Ends the command when one is unknown. */
export function readOptions(command, options) {
  const usage = describe(command, options);
  // npm keeps an option that stands before "--" to itself, and the command would go on without it.
  const isKept = (name) => process.env[`npm_config_${name}`] !== undefined;
  if (Object.keys(options).some(isKept)) refuse(`Write "--" before the options.\n\n${usage}`);
  try {
    const { values } = parseArgs({ options: { ...options, help: { type: 'boolean' } } });
    if (!values.help) return values;
  } catch (error) {
    // Node's further sentences tell how to pass an argument that looks like an option.
    refuse(`${error.message.split('. ')[0]}.\n\n${usage}`);
  }
  console.log(usage);
  process.exit();
}

/** Hands the variables on to whatever builds the app. Ends the command when no app can be built with them. */
export function setBuildVariables(variables) {
  Object.assign(process.env, variables);
  try {
    buildKeys();
  } catch (error) {
    refuse(error.message);
  }
}
