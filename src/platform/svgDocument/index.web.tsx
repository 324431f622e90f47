import { View } from 'react-native';
import type { SvgDocumentProps } from './contract';

const FILL = { width: '100%', height: '100%', display: 'block' } as const;

/** An image shows only documents that name their language; a phone doesn't ask for it. */
const nameLanguage = (xml: string) =>
  /<svg\b[^>]*\sxmlns=/.test(xml)
    ? xml
    : xml.replace(/<svg\b/, '<svg xmlns="http://www.w3.org/2000/svg"');

/** As an image, so that a document from outside can't run scripts in the client's page. */
export function SvgDocument({ xml, width, height, color, style, ...others }: SvgDocumentProps) {
  const colored = color ? xml.replaceAll('currentColor', String(color)) : xml;
  return (
    <View style={[{ width, height }, style]} {...others}>
      <img
        alt=""
        draggable={false}
        src={`data:image/svg+xml,${encodeURIComponent(nameLanguage(colored))}`}
        style={FILL}
      />
    </View>
  );
}
