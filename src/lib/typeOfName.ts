const endings: [RegExp, string][] = [
  [/\.(jpe?g|png|gif|webp|heic|bmp)$/i, 'image/jpeg'],
  [/\.(mp4|m4v|mov|webm|3gp|mkv)$/i, 'video/mp4'],
  [/\.(mp3|m4a|wav|aac|ogg|opus|amr)$/i, 'audio/mpeg'],
  [/\.pdf$/i, 'application/pdf'],
  [/\.(docx?|odt)$/i, 'application/msword'],
  [/\.(pptx?|odp)$/i, 'application/vnd.ms-powerpoint'],
  [/\.(xlsx?|ods)$/i, 'application/vnd.ms-excel'],
  [/\.csv$/i, 'text/csv'],
  [/\.txt$/i, 'text/plain'],
  [/\.(zip|rar|7z)$/i, 'application/zip'],
];

/** What a file most likely is, for records that name no type. */
export const typeOfName = (name: string) =>
  endings.find(([ending]) => ending.test(name))?.[1] ?? '';
