import type { ErrorContext } from '@qv/core';

/** Who looks after editorial modules; each use adds the type of its module. */
export const errorContext: ErrorContext = { scope: 'content', team: 'editorial_content', 'qv-costcenter': 1023313305 };
