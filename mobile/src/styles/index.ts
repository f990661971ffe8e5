export * from '../components';
export * from '../theme';
