/** The seeded members as people: what the portraits and the profiles are made from. */
export type Person = {
  id: number;
  name: string;
  /** 0 man, 1 woman: odd ids are women, even ids men. */
  gender: 0 | 1;
  /** Year, month from 0, day. */
  born: [year: number, month: number, day: number];
  district: string;
  /** Number of the answer to the question of this name. */
  occupation: number;
  maritalStatus: 1 | 2 | 3;
  children: number;
  education: 1 | 2 | 3 | 4 | 5 | 6;
  /** Numbers of hobbies. */
  hobbies: number[];
  about: string;
  lookingFor: string;
  /** Three or four, unless told otherwise. */
  photos?: number;
  /** Has answered little more than the sign-up asks for. */
  isBrief?: boolean;
  /** Has never followed the link in the mail. */
  isUnverified?: boolean;
  networks?: ('facebook' | 'instagram')[];
};
