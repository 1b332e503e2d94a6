/** What the app uses of the kit: enough for a type check before it is installed. */
declare module 'expo-image-manipulator' {
  type Picture = {
    width: number;
    height: number;
    saveAsync: (options: {compress: number; format: string}) => Promise<{uri: string}>;
    release: () => void;
  };
  type Manipulation = {
    resize: (size: {width?: number; height?: number}) => Manipulation;
    renderAsync: () => Promise<Picture>;
  };
  export const ImageManipulator: {manipulate: (source: string | Picture) => Manipulation};
  export const SaveFormat: {JPEG: string; PNG: string};
}
