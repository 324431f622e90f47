import { type ReactNode, use } from 'react';
import { TopBarContext } from '@/core/navigation/TopBarContext';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { useTranslation } from '@/i18n/useTranslation';
import { TopBar } from '../ScreenLayout/TopBar';
import { TopBarButton } from '../ScreenLayout/TopBarButton';

type Props = {
  title: string;
  /** Absent when the viewer may not change the record. */
  onEdit?: () => void;
  /** Further buttons, before "edit". */
  children?: ReactNode;
};

/** The top bar of all screens about an employee's records. */
export function RecordTopBar({ title, onEdit, children }: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { hasMenu } = use(TopBarContext);
  return (
    <TopBar label={title} backgroundVariant="transparent">
      {children}
      {onEdit && (
        <TopBarButton icon={IconEnum.PenToSquare} accessibilityLabel={t('edit')} onPress={onEdit} />
      )}
      {hasMenu && (
        <TopBarButton
          icon={IconEnum.Bars}
          accessibilityLabel={t('label.more')}
          onPress={() => navigation.navigate('MoreScreen')}
        />
      )}
    </TopBar>
  );
}
