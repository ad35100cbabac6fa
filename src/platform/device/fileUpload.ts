/** A file on the device, as the photo pickers hand it over. */
export interface LocalFile {
  uri: string;
  name: string;
  type: string;
}

/** What a form takes for a file: the phone's form reads the file behind the record itself. */
export async function fileUpload(file: LocalFile): Promise<Blob> {
  return file as unknown as Blob;
}
