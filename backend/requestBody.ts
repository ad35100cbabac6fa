import type { FastifyRequest } from 'fastify';
import type { Text } from './world/language';

/** No call takes a larger body. */
const bodyLimit = 10 * 1024 * 1024;

export type SentFile = { part: string; filename: string; type: string; bytes: Buffer };

export type SentBody = {
  /** As it came, for the log; of an upload only its fields. */
  text: string;
  fields: Record<string, unknown>;
  files: SentFile[];
  /** Why the body can't be used. */
  problem: Text | undefined;
};

export const emptyBody: SentBody = { text: '', fields: {}, files: [], problem: undefined };

const tooLarge: Text = [
  'Bu dosya çok büyük. Lütfen daha küçük bir dosya seç.',
  'This file is too large. Please choose a smaller one.',
  'Diese Datei ist zu groß. Bitte wählen Sie eine kleinere.',
];
const unreadable: Text = [
  'Bir şeyler ters gitti. Lütfen tekrar dene.',
  'Something went wrong. Please try again.',
  'Da ist etwas schiefgelaufen. Bitte versuchen Sie es noch einmal.',
];

/** Reads the body by hand: broken or too large, it is still read to its end and answered. */
export async function readBody(request: FastifyRequest, stream: AsyncIterable<Buffer>) {
  const chunks: Buffer[] = [];
  let size = 0;
  for await (const chunk of stream) {
    size += chunk.length;
    if (size <= bodyLimit) chunks.push(chunk);
  }
  if (size > bodyLimit) return { ...emptyBody, problem: tooLarge };
  const bytes = Buffer.concat(chunks);
  const type = request.headers['content-type'] ?? '';
  if (type.startsWith('multipart/')) return readForm(bytes, type);
  const text = bytes.toString();
  if (!text.trim()) return { ...emptyBody, text };
  try {
    const fields: unknown = JSON.parse(text);
    if (typeof fields === 'object' && fields !== null && !Array.isArray(fields))
      return { ...emptyBody, text, fields: { ...fields } };
  } catch {
    // Answered below, like everything else that is no record.
  }
  return { ...emptyBody, text, problem: unreadable };
}

async function readForm(bytes: Buffer, type: string): Promise<SentBody> {
  try {
    const response = new Response(new Uint8Array(bytes), { headers: { 'content-type': type } });
    // The app's own typing of forms, which reaches this program too, can't be gone through.
    const form = (await response.formData()) as unknown as Iterable<[string, string | File]>;
    const fields: Record<string, unknown> = {};
    const files: SentFile[] = [];
    for (const [part, value] of form) {
      if (typeof value === 'string') fields[part] = value;
      else {
        const { name: filename, type: fileType } = value;
        files.push({
          part,
          filename,
          type: fileType,
          bytes: Buffer.from(await value.arrayBuffer()),
        });
      }
    }
    return { text: JSON.stringify(fields), fields, files, problem: undefined };
  } catch {
    return { ...emptyBody, problem: unreadable };
  }
}
