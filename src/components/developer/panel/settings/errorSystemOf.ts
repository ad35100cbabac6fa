import { defaultPersisted } from '@/store/persistedRecords';
import type { State } from '@/store/store';

export type StoredSettings = State['persisted']['developerSettings'];

/** A record that an older build has stored may lack it. */
export const errorSystemOf = (settings: Partial<StoredSettings>): StoredSettings['errorSystem'] =>
  settings.errorSystem ?? defaultPersisted('').developerSettings.errorSystem;
