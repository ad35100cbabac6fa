export { type OutgoingRequest, type RawAnswer, sendRequest } from './requestByXhr';
