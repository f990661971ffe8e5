type HookName = `use${string}${'Query' | 'Mutation'}`;

/** The endpoints of an API into which a family was just injected, and the hooks generated for them. */
export function asFamily<Injected extends { endpoints: object }>(injected: Injected) {
  const hooks = Object.fromEntries(Object.entries(injected).filter(([name]) => /^use.+(Query|Mutation)$/.test(name)));
  return {
    endpoints: injected.endpoints as Injected['endpoints'],
    hooks: hooks as Pick<Injected, Extract<keyof Injected, HookName>>,
  };
}
