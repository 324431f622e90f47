import type { UseQueryResult } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/design-system/Button/Button';
import { Card } from '@/design-system/Card/Card';
import { Icon } from '@/design-system/Icon/Icon';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { getErrorMessage } from '@/utils/errorMessages';

export type SectionQuery = Pick<
  UseQueryResult,
  'error' | 'isError' | 'isFetching' | 'isLoading'
> & { refetch: () => unknown };

export function SectionFailure({ query }: { query: SectionQuery }) {
  const { t } = useTranslation();
  return (
    <Card style={styles.card} contentWrapperStyle={styles.content}>
      <Icon icon={IconEnum.CircleExclamation} appearance="tertiary" size={5} />
      <View style={layoutSharedStyles.flex}>
        <Typography appearance="secondary" numberOfLines={3}>
          {getErrorMessage(query.error) || t('something_went_wrong').trim()}
        </Typography>
      </View>
      <Button
        size="s"
        variant="secondary"
        text={t('start.retry')}
        loading={query.isFetching}
        disabled={query.isFetching}
        onPress={() => void query.refetch()}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: layoutPadding },
  content: { flexDirection: 'row', alignItems: 'center', gap: 12 },
});
