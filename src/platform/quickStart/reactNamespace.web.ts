import React from 'react';

/**
 * React is not an ES module, so each `import * as React` copies all of its exports. Some eighty
 * modules of the libraries do that, which takes an eighth of their loading time. With `__esModule`
 * set, React is used without a copy.
 */
Object.defineProperties(React, { __esModule: { value: true }, default: { value: React } });
