// The bundlers turn a picture that comes with the app into what `Image` takes as its source.
declare module '*.jpg' {
  const source: import('react-native').ImageSourcePropType;
  export default source;
}
declare module '*.png' {
  const source: import('react-native').ImageSourcePropType;
  export default source;
}
declare module '*.jpeg' {
  const source: import('react-native').ImageSourcePropType;
  export default source;
}
