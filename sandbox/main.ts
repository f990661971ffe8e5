// The identity provider's library warns of any Node before 22. It works with the one that this project asks for.
const { warn } = console;
console.warn = () => undefined;

void import('./startSandbox').then(async ({ startSandbox }) => {
  console.warn = warn;
  const { SANDBOX_PORT = 4000, SANDBOX_HOST } = process.env;
  const { url } = await startSandbox({ port: Number(SANDBOX_PORT), host: SANDBOX_HOST });
  console.log(`The sandbox is at ${url}`);
});
