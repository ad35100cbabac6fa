import type * as phone from './spokenMessage';

/** In a browser the text is read out after the name, and could be reached by the Tab key otherwise. */
export const spokenMessage: typeof phone.spokenMessage = ({ user }) => ({
  role: 'article',
  'aria-label': user.name,
});
