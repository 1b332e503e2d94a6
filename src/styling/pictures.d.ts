/** A picture that a component imports by its file. */
declare module '*.png' {
  const picture: import('react-native').ImageRequireSource;
  export default picture;
}
