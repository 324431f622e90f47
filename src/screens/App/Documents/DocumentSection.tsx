import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';

type Props = {
  title: string;
  /** Absent for who may neither add a document nor ask for it. */
  onAdd?: () => void;
  children: ReactNode;
};

export function DocumentSection({ title, onAdd, children }: Props) {
  const { t } = useTranslation();
  return (
    <View style={layoutSharedStyles.mb24}>
      <View style={styles.header}>
        <Typography variant="titleMedium" style={layoutSharedStyles.flex}>
          {title}
        </Typography>
        {onAdd && (
          <Button
            variant="tertiary"
            iconLeading={IconEnum.Plus}
            accessibilityLabel={`${t('add')} ${title}`}
            onPress={onAdd}
          />
        )}
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', minHeight: 40 },
});
