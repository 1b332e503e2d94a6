/** An endpoint answers with a record, which travels as JSON, or with one of these. */
export class Page {
  constructor(readonly html: string) {}
}

export class PlainText {
  constructor(readonly text: string) {}
}

/** Sends a browser on to another address. */
export class Redirect {
  constructor(readonly address: string) {}
}
