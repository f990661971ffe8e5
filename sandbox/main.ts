/*
 * Starts the sandbox with the port and host from the environment, and turns a taken port into a
 * hint and exit code 1.
 */
import { startSandbox } from './startSandbox';

const { SANDBOX_PORT = '4000', SANDBOX_HOST } = process.env;

startSandbox({ port: Number(SANDBOX_PORT), host: SANDBOX_HOST }).then(
  ({ url }) => console.log(`The sandbox is at ${url}`),
  (error) => {
    // Other failures are thrown again, so they keep their stack trace.
    if (error.code !== 'EADDRINUSE') throw error;
    console.error(
      `Port ${SANDBOX_PORT} is taken, perhaps by the sandbox of a running "npm start". Use that one, or name a free port: SANDBOX_PORT=4100 npm run sandbox`,
    );
    process.exit(1);
  },
);
