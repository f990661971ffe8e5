import { startSandbox } from './startSandbox';

void startSandbox({ port: Number(process.env.SANDBOX_PORT ?? 4000) }).then(({ url }) =>
  console.log(`The sandbox is at ${url}`),
);
