/*
 * Opens live channels in a browser with the default export of pusher-js.
 */
import Pusher from 'pusher-js';
import { connectTo } from './liveChannelConnection';

export const openLiveChannel = connectTo(Pusher);
