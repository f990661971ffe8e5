export * from './kountBridge';
