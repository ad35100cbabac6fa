import type * as phone from './fileUpload';

/** A browser's form would write the record as the text "[object Object]": it wants the bytes. */
export const fileUpload: typeof phone.fileUpload = async ({ uri, name, type }) => {
  const response = await fetch(uri);
  if (!response.ok) throw new Error(`The picked file can't be read (status ${response.status}).`);
  return new File([await response.blob()], name, { type });
};
