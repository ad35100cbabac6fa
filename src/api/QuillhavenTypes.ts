export * as ErrorTypes from './errors';
export type * as ServiceResponseTypes from './records';
export type * as ServiceParameterTypes from './services/accountServices';
