export * from './Banner';
export * from './Carousel';
export * from './Tabs';
