const link =
  /^(?:https?:\/\/)?(?:m\.|www\.)?(?:youtu\.be\/|youtube\.com\/(?:embed\/|v\/|watch\?v=|watch\?\S+&v=))([\w-]{11})\S*$/;

/** Teachers type addresses as they see them in a browser's bar, without their beginning. */
export const wholeAddress = (address = '') =>
  /^([\w-]+\.)+[a-z]{2,}(:\d+)?(\/|$)/i.test(address) ? `https://${address}` : address;

/** The film that a YouTube link names; nothing for any other address. */
export const youTubeId = (address: string) => link.exec(address)?.[1];
