/*
 * Checks the changed properties of a view and passes each fault to `blame`, along with the
 * components around the view. A value is judged by its type first, then by its form as a length,
 * and last by what Yoga accepts.
 */
import Yoga from 'yoga-layout';
import { blame } from '../faults.ts';
import { LAYOUT_STYLES } from './styles.ts';
import { namePlace, type Properties, type ViewNode } from './ViewNode.ts';

/**
 * Shared by all checks. It is never laid out here, so values left over from earlier checks don't
 * matter.
 */
const scratch = Yoga.Node.create();

/** Types that Android's setters require. At any other type they throw or draw nothing. */
const TYPES: [RegExp, string][] = [
  [/^(accessibilityLabel|nativeID|testID|fontFamily)$/, 'string'],
  [/^(fontSize|lineHeight|letterSpacing|opacity|zIndex|border\w*Width)$/, 'number'],
];
/**
 * `50%` and `auto` pass, but `12px` and even `12` don't: a plain length has to be a number.
 */
const LENGTH = /^(auto|max-content|min-content|fit-content|stretch|-?[\d.]+%)$/;
const HAS_LENGTH =
  /^((min|max)?(width|height)|flexBasis|top|left|right|bottom|start|end|gap|(row|column)Gap|(margin|padding|inset)\w*|border\w*Radius)$/i;

function findFault(name: string, value: unknown): string | undefined {
  if (Number.isNaN(value)) return 'is no number';
  const type = TYPES.find(([names]) => names.test(name))?.[1];
  // Objects are values that the native code computes.
  if (type && typeof value !== 'object' && typeof value !== type) return `must be a ${type}`;
  if (HAS_LENGTH.test(name) && typeof value === 'string' && !LENGTH.test(value))
    return 'is no length';
  try {
    // Names without a layout setter pass. For the others, an exception from the setter becomes the
    // fault.
    LAYOUT_STYLES[name]?.(scratch, value as never);
    return undefined;
  } catch (error) {
    return error instanceof Error ? error.message : String(error);
  }
}

/**
 * Reports values that Android rejects, and those that it silently draws differently from a browser.
 */
export function checkProperties(node: ViewNode, changes: Properties) {
  const tell = (fault: string) => blame(`${node.viewName} in ${namePlace(node)}: ${fault}`);
  for (const [name, value] of Object.entries(changes)) {
    if (value === undefined || value === null) continue;
    const fault = findFault(name, value);
    if (fault) tell(`${name} ${JSON.stringify(value)} ${fault}`);
  }
  const { fontFamily, fontWeight } = changes;
  // Looks at `changes` alone, so family and weight must arrive together to be compared. A family
  // with weight `700` is reported, with `400` it isn't.
  if (fontFamily && fontWeight && !/^(400|normal)$/.test(String(fontWeight)))
    tell(
      `a face of its own (${fontFamily}) has no weight ${fontWeight}: Android takes another face`,
    );
}
