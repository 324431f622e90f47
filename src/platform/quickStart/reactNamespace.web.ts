import React from 'react';

/**
 * React is no ES module, so each `import * as React` copies all of its exports, and some eighty
 * modules of the libraries do that while the client starts: an eighth of what they cost. Called one,
 * it is taken as it is.
 */
Object.defineProperties(React, { __esModule: { value: true }, default: { value: React } });
