/** Ids arrive as numbers or as text. */
export type Id = string | number;

/** A setting of the server: on when it is true, a number other than 0 or a text that is not empty. */
export type Switch = boolean | number | string | null;

/** The body of every reply; `data` holds what the operation delivers. */
export type ApiReply<Data = unknown> = {
  data?: Data;
  message?: string;
  success?: boolean;
  token?: string;
};

/** An entry of the server's many choice lists. */
export type Choice = {id: Id; name: string};

/** A school year of the student; the current one has `active` 1. */
export type AcademicSession = {id: Id; name: string; active?: number};

/** A stored file as the server lists it. */
export type ServerAttachment = {
  filename?: string;
  servingUrl?: string;
  cloud_front_serving_url?: string;
  content_type?: string;
};
