export * from './SearchBar';
export * from './SearchBarList';
