/*
 * Turns the raw body of a request into fields, files and names, whatever format it came in. The
 * content type picks the reader, and a body that can't be read ends in a thrown refusal with its
 * status. Multipart forms are cut up as bytes, so that files survive unchanged.
 */
import type {IncomingMessage} from 'node:http';

/** Ends a request with an error status; the app shows `message`. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    message: string,
  ) {
    super(message);
  }
}

/**
 * Typed `never`, so it can stand where a value is expected, as in `boundary ? … : refuse(…)`.
 */
export const refuse = (status: number, message: string): never => {
  throw new Refusal(status, message);
};

/** A file that came with a form. */
export type Upload = {field: string; filename: string; type: string; bytes: Buffer};

/** `names` keeps the order in which the fields and files came. */
export type Body = {fields: Record<string, unknown>; files: Upload[]; names: string[]};

const readForm = (bytes: Buffer, boundary: string): Body => {
  const body: Body = {fields: {}, files: [], names: []};
  const mark = Buffer.from(`\r\n--${boundary}`);
  // The added line break lets the first boundary match the same mark as the later ones.
  const whole = Buffer.concat([Buffer.from('\r\n'), bytes]);
  let start = whole.indexOf(mark);
  for (;;) {
    const end = whole.indexOf(mark, start + mark.length);
    // The closing boundary has no mark after it, which ends the loop; a body without any boundary
    // gives an empty result.
    if (start < 0 || end < 0) {
      return body;
    }
    // Skips the line break after the boundary; the one before the next boundary belongs to the
    // mark, not to the content.
    const part = whole.subarray(start + mark.length + 2, end);
    const split = part.indexOf('\r\n\r\n');
    const head = part.subarray(0, split).toString();
    const content = part.subarray(split + 4);
    // The `\b` keeps this from matching inside `filename=`.
    const field = /\bname="([^"]*)"/i.exec(head)?.[1] ?? '';
    const filename = /\bfilename="([^"]*)"/i.exec(head)?.[1]?.replaceAll('%22', '"');
    body.names.push(field);
    if (filename === undefined) {
      // A repeated field keeps its last value here, though `names` lists it each time.
      body.fields[field] = content.toString();
    } else {
      const type = /^content-type: *(.+)$/im.exec(head)?.[1]?.trim() ?? 'application/octet-stream';
      // A copy, so the upload does not hold on to the memory of the whole body.
      body.files.push({field, filename, type, bytes: Buffer.from(content)});
    }
    start = end;
  }
};

const readJson = (text: string): Record<string, unknown> => {
  try {
    // A body of `null` counts as an empty record.
    return (JSON.parse(text) ?? {}) as Record<string, unknown>;
  } catch {
    return refuse(400, 'The body is not valid JSON');
  }
};

/** Reads what came with a request: a JSON object, a multipart form or nothing. */
export const readBody = async (request: IncomingMessage): Promise<Body> => {
  const chunks: Buffer[] = [];
  for await (const chunk of request) {
    chunks.push(chunk as Buffer);
  }
  const bytes = Buffer.concat(chunks);
  const type = request.headers['content-type'] ?? '';
  // Comes before the type checks, so a request without a body is not refused for lacking a content
  // type.
  if (!bytes.length) {
    return {fields: {}, files: [], names: []};
  }
  if (type.startsWith('multipart/form-data')) {
    const boundary = /boundary="?([^";]+)/i.exec(type)?.[1];
    return boundary ? readForm(bytes, boundary) : refuse(400, 'The form names no boundary');
  }
  if (type.startsWith('application/x-www-form-urlencoded')) {
    const fields = Object.fromEntries(new URLSearchParams(bytes.toString()));
    return {fields, files: [], names: Object.keys(fields)};
  }
  if (!type.startsWith('application/json')) {
    return refuse(415, 'The body must be JSON or a form');
  }
  const fields = readJson(bytes.toString());
  return {fields, files: [], names: Object.keys(fields)};
};
