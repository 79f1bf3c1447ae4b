import { createContext } from 'react';

/** True for everything inside a `Slider`: a tile there shows one picture in place of a slider of its own. */
export const IsInsideSliderContext = createContext(false);
