import type { ReactNode } from 'react';
import { View } from 'react-native';
import { CustomHeader } from '@/components/frames/CustomHeader/CustomHeader';
import type { RecordQuery } from '@/components/frames/EmployeeRecordScreen/RecordContent';
import { RecordScroll } from '@/components/frames/EmployeeRecordScreen/RecordScroll';
import { drawings } from '@/design-system/images/drawings';
import { appColors } from '@/design-system/palette/appColors';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { useTranslation } from '@/i18n/useTranslation';

type Props = {
  title: string;
  /** Undefined when the viewer may not change the record. */
  onEdit?: () => void;
  query: RecordQuery;
  /** Shown once the record has loaded. */
  children: ReactNode;
  /** Rendered after the scrolling content: buttons below it or a modal above it. */
  footer?: ReactNode;
  /** The record is shown on cards, which need a grey background to stand out from. */
  hasCards?: boolean;
};

/** A screen with one record of an employee, with its loading and error states. */
export function FirstGenerationRecordScreen({
  title,
  onEdit,
  query,
  children,
  footer,
  hasCards = false,
}: Props) {
  const { t } = useTranslation();
  const { theme } = useAppContext();
  return (
    <View
      style={[
        layoutSharedStyles.flex,
        { backgroundColor: hasCards ? appColors.BACKGROUND : theme.WHITE },
      ]}
    >
      <CustomHeader
        title={title}
        canGoBack
        {...(onEdit && {
          rightIcon: drawings.manual,
          rightIconSize: 16,
          rightTitle: t('edit'),
          rightTitleStyle: TextStyles(theme).textMedium16Gray900,
          rightTintColor: theme.PRIMARY600,
          onPressRightIcon: onEdit,
        })}
      />
      <RecordScroll query={query}>{children}</RecordScroll>
      {footer}
    </View>
  );
}
