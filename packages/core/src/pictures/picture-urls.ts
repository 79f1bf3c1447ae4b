import type { ImageDerivative } from './derivatives';

const TRANSFORMATION_PLACEHOLDER = '{transformations}';

const shortForms: Record<string, string> = {
  format: 'f',
  quality: 'q',
  crop: 'c',
  width: 'w',
  height: 'h',
  dpr: 'dpr',
  gravity: 'g',
  xCoordinate: 'x',
};
const defaults: ImageDerivative = { format: 'auto', quality: 'auto', crop: 'fit', height: 'ih' };

/** The address of a picture in the wanted size, and whether the template was a finished address already. */
export function applyCloudinaryTransformations(
  template?: string,
  derivative: ImageDerivative = {},
): [url: string | undefined, isUnchanged: boolean] {
  if (!template) return [undefined, false];
  if (!template.includes(TRANSFORMATION_PLACEHOLDER)) return [template, true];
  const transformations = Object.entries({ ...defaults, ...derivative }).flatMap(([name, value]) =>
    shortForms[name] ? `${shortForms[name]}_${value}` : [],
  );
  return [template.replace(TRANSFORMATION_PLACEHOLDER, transformations.join(',')), false];
}

/** The name under which the picture service knows a picture; the empty text for any other address. */
export function parsePublicId(url: string, prefix = 'products/pim/'): string {
  const start = url.indexOf(prefix);
  if (start < 0) return '';
  const [id = '', ...further] = url.slice(start + prefix.length).split('/');
  return further.length > 0 ? id : id.replace(/\.(png|svg|jpg)/, '');
}
