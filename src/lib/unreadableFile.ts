/** A file that was to be sent and can't be read: deleted meanwhile, or not to be had from the school. */
export class UnreadableFile extends Error {
  constructor(readonly file: string) {
    super('a file can not be read');
  }
}
