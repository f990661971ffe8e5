export * from './EmptyLayoutContent';
export * from './ErrorPage';
export * from './ForceAppUpdate';
export * from './NotFound';
export * from './UnavailableLocation';
