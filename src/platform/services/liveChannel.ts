import type PusherClient from 'pusher-js';
import * as exported from 'pusher-js/react-native';
import { connectTo } from './liveChannelConnection';

export type { LiveChannel } from './liveChannelConnection';

// The package's types promise a default export, but for phones it only has this one.
const { Pusher } = exported as unknown as { Pusher: typeof PusherClient };

export const openLiveChannel = connectTo(Pusher);
