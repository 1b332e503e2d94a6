const link =
  /^(?:https?:\/\/)?(?:m\.|www\.)?(?:youtu\.be\/|youtube\.com\/(?:embed\/|v\/|watch\?v=|watch\?\S+&v=))([\w-]{11})\S*$/;

/** The film that a YouTube link names; nothing for any other address. */
export const youTubeId = (address: string) => link.exec(address)?.[1];
