/** Must be the entry's first import: both change what every later module does while it loads. */
import './reactNamespace.web';
import './lazyStyles.web';
