import { StyleSheet } from 'react-native';
import { Badge } from '@/design-system/Badge/Badge';
import { useTranslation } from '@/i18n/useTranslation';

/** Before the title of a message that hasn't been read, beside its first line. */
export function UnreadDot() {
  const { t } = useTranslation();
  return (
    <Badge
      dot
      // A part of the row's own name.
      accessible={false}
      accessibilityLabel={t('screen_reader.unread')}
      appearance="success"
      style={styles.dot}
    />
  );
}

const styles = StyleSheet.create({ dot: { marginTop: 6 } });
