export {
  backdropUrl,
  brandLogoUrl,
  illustrationUrl,
  packshotUrl,
  picture,
  sceneUrl,
  sealUrl,
  snapshotUrl,
  swatchUrl,
  urlTemplate,
} from './addresses';
export { type Article, assortment } from './assortment';
export type { Backdrop, PackColour } from './colours';
export { type Illustration, illustration } from './illustrations';
export { type Mark, mark } from './marks';
export { type Pack, type PackAngle, type PackShape, packshot } from './packshot';
export { type Scene, type SceneFormat, scene } from './scenes';
export type { Sign } from './signs';
