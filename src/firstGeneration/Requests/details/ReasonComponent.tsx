import { StyleSheet, View } from 'react-native';
import { AttachmentView } from '@/components/fields/Attachments/AttachmentView';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { useTranslation } from '@/i18n/useTranslation';
import type { RequestReason } from '@/requests/details/builders/getRequestReasonSectionProps';
import { RequestStatusView } from '@/requests/workflow/RequestStatusView';
import { writeFileSize } from '@/utils/fileSizes';
import { DetailsSection } from './DetailsSection';

/** The reason that the employee gave for the request, with the attached documents. */
export function ReasonComponent(props: RequestReason) {
  const { title, reason, reasonType, isPregnancyLeave, attachments } = props;
  const { t } = useTranslation();
  const { theme } = useAppContext();
  // Only the title says that a leave is about a pregnancy, so it is shown without a reason as well.
  if (!reason && attachments.length === 0 && !isPregnancyLeave) return null;
  const texts = [
    t('reason'),
    ...(isPregnancyLeave ? [t('label.pregnancy_related_sick_leave')] : []),
  ];
  return (
    <DetailsSection
      title={title ?? texts.join(' - ')}
      titleContainerStyle={styles.title}
      titleAccessory={
        reasonType ? <RequestStatusView statusType="expired" statusTitleI18n={reasonType} /> : null
      }
    >
      {reason ? (
        <View style={[styles.box, { backgroundColor: theme.GRAY50, borderColor: theme.GRAY300 }]}>
          <CustomText text={reason} style={TextStyles(theme).textRegular16Gray500} />
        </View>
      ) : null}
      {attachments.map(({ id, name = '', size, url }, index) => (
        <AttachmentView
          key={id ?? url ?? index}
          name={name}
          size={writeFileSize(size)}
          url={url}
          paddingStyle={styles.file}
        />
      ))}
    </DetailsSection>
  );
}

const styles = StyleSheet.create({
  // A long type moves to a line of its own.
  title: { flexWrap: 'wrap', justifyContent: 'space-between' },
  box: { padding: 12, borderWidth: 1, borderRadius: 8 },
  file: { padding: 12 },
});
