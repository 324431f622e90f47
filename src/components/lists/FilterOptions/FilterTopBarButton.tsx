/*
 * Renders the top bar's filter button, which switches to a solid icon with a badge as soon as
 * `count` is above 0. The accessibility label stays the same and doesn't include the number.
 */
import { Badge } from '@/design-system/Badge/Badge';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { useTranslation } from '@/i18n/useTranslation';
import { TopBarButton } from '../../frames/ScreenLayout/TopBarButton';

type Props = {
  /** Number of applied filter options. */
  count: number;
  onPress: () => void;
};

export function FilterTopBarButton({ count, onPress }: Props) {
  const { t } = useTranslation();
  return (
    <TopBarButton
      icon={count > 0 ? IconEnum.FilterSolid : IconEnum.Filter}
      accessibilityLabel={t('label.filters')}
      onPress={onPress}
    >
      {count > 0 ? <Badge size="s" text={count} /> : null}
    </TopBarButton>
  );
}
