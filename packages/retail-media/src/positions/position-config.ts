import { createLoader, type Loader, type QueryParameters } from '@qv/core';
import { getCountryUrl } from '../service/config';
import { type Answer, fetchGlobally, getFetchOptions, readAnswer, toURLSearchParams } from '../service/requests';
import { createRetailMediaPositionStore } from './position-store';

type PositionAnswer = Answer<'search' | 'category'>;

export const addPositionConfigChannel = (parameters?: QueryParameters) => ({ ...parameters, channel: 'app' });

export const loadRetailMediaPosition = (): Promise<PositionAnswer> =>
  readAnswer(() =>
    fetchGlobally(
      `${getCountryUrl()}/position-config${toURLSearchParams(addPositionConfigChannel())}`,
      getFetchOptions(),
    ),
  );

/** What is no position becomes 0, which places nothing: the later ads keep their places. */
const readPositions = (positions: unknown): number[] | undefined =>
  Array.isArray(positions) ? positions.map(position => (Number.isInteger(position) ? position : 0)) : undefined;

function storePositions(answer: PositionAnswer) {
  const [search, category] = [answer.search, answer.category].map(readPositions);
  if (!answer.error && (search || category)) createRetailMediaPositionStore({ search, category });
}

let loader: Loader | undefined;

/** Loads the current country's positions. Until a usable answer comes, the former ones hold. */
export function initializeRetailMediaPositionConfig() {
  loader ??= createLoader({ load: loadRetailMediaPosition, onResult: storePositions });
  loader.start();
}
