import { randomUUID } from 'expo-crypto';

/** A new version-4 UUID from the system's cryptographic random source. */
export const GetRandomUUID = (): string => randomUUID().toLowerCase();
