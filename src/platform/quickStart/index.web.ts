/** Must be the first import of index.ts, because both modules change how all later ones load. */
import './reactNamespace.web';
import './lazyStyles.web';
