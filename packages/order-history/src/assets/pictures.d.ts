/**
 * Lets TypeScript accept an imported .jpeg as a React Native image source.
 */
declare module '*.jpeg' {
  const picture: import('react-native').ImageSourcePropType;
  export default picture;
}
