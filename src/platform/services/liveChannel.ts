import Pusher from 'pusher-js/react-native';
import { connectTo } from './liveChannelConnection';

export type { LiveChannel } from './liveChannelConnection';

export const openLiveChannel = connectTo(Pusher);
