import { PixelRatio } from 'react-native';

/** For a hint amid other content: the host's view has no height of its own, and large type needs more of it. */
export const getHintHeight = () => 480 * Math.max(1, PixelRatio.getFontScale());
