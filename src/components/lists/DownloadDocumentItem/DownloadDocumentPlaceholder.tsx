/*
 * Draws a skeleton bar half as wide as its row and centred in the height that
 * `DownloadDocumentItem` exports as `DOCUMENT_HEIGHT`.
 */
import { StyleSheet, View } from 'react-native';
import { Skeleton } from '@/design-system/Skeleton/Skeleton';
import { DOCUMENT_HEIGHT } from './DownloadDocumentItem';

/** Placeholder for a `DownloadDocumentItem` while it loads. */
export const DownloadDocumentPlaceholder = () => (
  <View style={styles.row}>
    <Skeleton typographyVariant="titleSmall" borderRadius="l" width="50%" />
  </View>
);

const styles = StyleSheet.create({ row: { height: DOCUMENT_HEIGHT, justifyContent: 'center' } });
