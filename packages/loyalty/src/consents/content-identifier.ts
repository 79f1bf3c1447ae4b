import type { ConsentVersion } from '../service/records';

/** Names a consent's text at the content service. Without a version there is no telling which text holds. */
export function getContentIdentifier(kind: 'serviceAgreement' | 'thirdParty', version?: ConsentVersion) {
  if (version === undefined || version === '') return undefined;
  const name = kind === 'serviceAgreement' ? 'serviceagreement' : '3rdparty';
  // The identifier becomes part of a path.
  return `payback_ewe_${name}_v${encodeURIComponent(version)}`;
}
