/** The service writes to members from an account of its own. */
export const serviceAccountId = 1;
