/*
 * Lists the colleagues whose leave overlaps with the request, under a title that carries their
 * number. EmployeeOverlaps decides whether there is a section at all and where the separators go;
 * EmployeeView draws one person with avatar, name, job and the text from getOverlapText.
 */
import { StyleSheet, View } from 'react-native';
import type { TeamOnLeave } from '@/data/requests/leave/LeaveFacts';
import { UserAvatar } from '@/design-system/images/UserAvatar';
import { globalStyles } from '@/design-system/layout/globalStyles';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { getLocalizedFullName } from '@/utils/personNames';
import { DetailsSection } from '../../details/DetailsSection';
import { getOverlapText } from './getOverlapText';

/**
 * An empty department is allowed and drops the subtitle.
 */
type Props = { colleagues: readonly TeamOnLeave[]; department: string };

/** Colleagues of the department who are on leave at the same time. */
export function EmployeeOverlaps({ colleagues, department }: Props) {
  const { t } = useTranslation();
  // Without overlaps the whole section disappears, so no title ending in "(0)" is shown.
  if (colleagues.length === 0) return null;
  // The position stands in as the key for a colleague without an ID. With three colleagues, index
  // 2 is the last step, so two separators are drawn, each between two people.
  return (
    <DetailsSection
      title={`${t('label.quick_filters.overlapping_request')} (${colleagues.length})`}
      subtitle={department && `${t('label.department')}: ${department}`}
    >
      {colleagues.map((employee, index) => (
        <EmployeeView
          key={employee.id ?? index}
          employee={employee}
          isLastStep={index === colleagues.length - 1}
        />
      ))}
    </DetailsSection>
  );
}

/**
 * Returns a fragment, so the row and its separator become direct children of the section and
 * follow its spacing.
 */
function EmployeeView({ employee, isLastStep }: { employee: TeamOnLeave; isLastStep: boolean }) {
  const text = TextStyles(useAppContext().theme);
  const { avatar_thumb, job_title_i18n, code } = employee;
  // Empty parts are filtered out before joining, so a colleague without a code shows the job title
  // alone, with no dangling " - ".
  return (
    <>
      <View style={styles.row}>
        <UserAvatar url={avatar_thumb} style={styles.avatar} />
        <View style={styles.texts}>
          <CustomText
            numberOfLines={1}
            text={getLocalizedFullName(employee)}
            style={text.textMedium14GRAY700}
          />
          <View style={styles.facts}>
            <CustomText
              text={[job_title_i18n, code].filter(Boolean).join(' - ')}
              style={[text.textReg12Gray600, styles.job]}
            />
            <CustomText
              numberOfLines={1}
              text={getOverlapText(employee)}
              style={[text.textReg12Gray600, styles.dates]}
            />
          </View>
        </View>
      </View>
      {isLastStep ? null : <View style={globalStyles.borderView} />}
    </>
  );
}

/**
 * When the line gets tight, the job title gives way and the dates keep their full width.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  avatar: { width: 40, height: 40, borderRadius: 20 },
  texts: { flex: 1, gap: 4 },
  facts: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
  job: { flexShrink: 1 },
  dates: { flexShrink: 0 },
});
