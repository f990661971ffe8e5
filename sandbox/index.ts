export const startSandbox = async () => ({});
