import { StyleSheet } from 'react-native';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { useTranslation } from '@/i18n/useTranslation';

/** Closes a sheet, at the end of its title. */
export function SheetCross({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <Button
      variant="tertiary"
      iconLeading={IconEnum.Xmark}
      accessibilityLabel={t('label.close')}
      onPress={onPress}
      style={styles.cross}
    />
  );
}

// Aligns the cross, not the button's invisible frame, with the edge of the content.
const styles = StyleSheet.create({ cross: { marginEnd: -12 } });
