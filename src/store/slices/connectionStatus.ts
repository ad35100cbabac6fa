/*
 * Holds the present connection type, which is 'notSetYet' until the first
 * ChangeCurrentConnectionType; each such action replaces the record.
 */
import type { Reducer } from 'redux';
import type { Action } from '../actions';

export type ConnectionType = 'notSetYet' | 'WiFi' | 'Mobile' | 'Other';
export const connectionStatus: Reducer<{ currentConnectionType: ConnectionType }, Action> = (
  state = { currentConnectionType: 'notSetYet' },
  action,
) =>
  action.type === 'ChangeCurrentConnectionType' ? { currentConnectionType: action.object } : state;
