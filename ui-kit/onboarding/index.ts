export * from './HomeOnboarding';
