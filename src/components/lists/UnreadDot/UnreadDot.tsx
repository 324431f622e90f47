import { StyleSheet } from 'react-native';
import { Badge } from '@/design-system/Badge/Badge';
import { useTranslation } from '@/i18n/useTranslation';

/** Marks an unread message, before the first line of its title. */
export function UnreadDot() {
  const { t } = useTranslation();
  return (
    <Badge
      dot
      // The row's accessibility label says "unread" already.
      accessible={false}
      accessibilityLabel={t('screen_reader.unread')}
      appearance="success"
      style={styles.dot}
    />
  );
}

const styles = StyleSheet.create({ dot: { marginTop: 6 } });
