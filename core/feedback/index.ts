export * from './consent';
export * from './engageKeys';
export * from './engagements';
export * from './ignoreErrors';
export * from './initApptentive';
export * from './personData';
