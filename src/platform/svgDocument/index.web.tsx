import { View } from 'react-native';
import type { SvgDocumentProps } from './contract';
import { getPlainDrawing } from './getPlainDrawing';

const FILL = { width: '100%', height: '100%', display: 'block' } as const;

/**
 * A browser shows an SVG document as an image only if it has an `xmlns`. A phone doesn't need one.
 */
const nameLanguage = (xml: string) =>
  /<svg\b[^>]*\sxmlns=/.test(xml)
    ? xml
    : xml.replace(/<svg\b/, '<svg xmlns="http://www.w3.org/2000/svg"');

/**
 * Plain shapes are put into the page itself, because a browser takes 10 ms and more on a slow phone
 * to open each SVG image. Anything else is shown as an image, in which scripts can't run.
 */
export function SvgDocument({ xml, width, height, color, style, ...others }: SvgDocumentProps) {
  const drawing = getPlainDrawing(xml);
  const ink = color ? String(color) : 'black';
  return (
    <View style={[{ width, height }, style]} {...others}>
      {drawing ? (
        // biome-ignore lint/security/noDangerouslySetInnerHtml: `getPlainDrawing` returns only shapes
        <div dangerouslySetInnerHTML={{ __html: drawing }} style={{ ...FILL, color: ink }} />
      ) : (
        <img
          alt=""
          draggable={false}
          src={`data:image/svg+xml,${encodeURIComponent(nameLanguage(xml.replaceAll('currentColor', ink)))}`}
          style={FILL}
        />
      )}
    </View>
  );
}
