import { firstPeople } from './firstPeople';
import { laterPeople } from './laterPeople';
import type { Person } from './person';

/** The seeded members as people: what the portraits and the profiles are made from. */
export const people: Person[] = [...firstPeople, ...laterPeople];
