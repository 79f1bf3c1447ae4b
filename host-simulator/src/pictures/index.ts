export {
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
export type { Backdrop } from './colours';
export type { Illustration } from './illustrations';
export type { SceneFormat } from './scenes';
