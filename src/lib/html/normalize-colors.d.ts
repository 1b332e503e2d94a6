/** What React Native reads colours with: 0xrrggbbaa, or null for what is none. */
declare module '@react-native/normalize-colors' {
  export default function normalizeColor(colour: string): number | null | undefined;
}
