export * from './consent';
export * from './engageKeys';
export * from './engagements';
export * from './initApptentive';
export * from './personData';
export * from './quietly';
