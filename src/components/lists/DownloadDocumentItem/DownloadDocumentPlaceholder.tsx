import { StyleSheet, View } from 'react-native';
import { Skeleton } from '@/design-system/Skeleton/Skeleton';
import { DOCUMENT_HEIGHT } from './DownloadDocumentItem';

/** A document that is on its way. */
export const DownloadDocumentPlaceholder = () => (
  <View style={styles.row}>
    <Skeleton typographyVariant="titleSmall" borderRadius="l" width="50%" />
  </View>
);

const styles = StyleSheet.create({ row: { height: DOCUMENT_HEIGHT, justifyContent: 'center' } });
