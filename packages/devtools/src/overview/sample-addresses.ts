/*
 * Keeps the fixed addresses that the demo blocks open, request or draw. Those built on `media` use
 * the production address of the image service, whichever environment the app runs in.
 */
import { applyCloudinaryTransformations, BRAND_IMAGE_DERIVATIVE, serviceAddresses } from '@qv/core';

export const RELEASE_ACCOUNT_URL = 'https://rls.account.qv.example/';
export const COMPETITION_URL = 'https://www.qv.example/gewinnspiele/lumeno-adventskalender';
/**
 * The top-level domain `.invalid` is reserved and never resolves, so a request fails without
 * reaching a server.
 */
export const UNREACHABLE_URL = 'https://nowhere.invalid/iDoNotExist';

const media = serviceAddresses['content-image-base-url'].prodUrl;

/**
 * Without a `$`, `{transformations}` stays in the text as a placeholder for the helper. Of the
 * list that comes back, only the first address is kept.
 */
export const [PNG_LOGO_URL] = applyCloudinaryTransformations(
  `${media}/{transformations}/brands/lindhag/oat/grain/logo.png`,
  BRAND_IMAGE_DERIVATIVE,
);
export const SVG_LOGO_URL = `${media}/brands/murmelo/sky/heart/logo.svg`;
export const GIF_URL = 'https://animations.example/bouncing-ball.gif';
export const ORGANIC_LABEL_URL = `${media}/seals/Bio/leaf/label.svg`;
