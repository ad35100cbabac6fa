// The one module that offers all endpoint classes, each with its builders and bound layers.
export * from './accountEndpoints';
export * from './appEndpoints';
export * from './encounterEndpoints';
export * from './messageEndpoints';
export * from './profileEndpoints';
