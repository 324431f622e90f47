/*
 * Draws a box for one dependent on a flight ticket: name and age on the first row, then a document
 * number and the share of the ticket that is covered. The parent decides whether the dependent
 * exceeds the policy, and this component only passes that on to ExceptionMark with the
 * explanation.
 */
import { StyleSheet, View } from 'react-native';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { getAgeInYears } from '@/requests/kinds/FlightTicket/dependents';
import type { FlightTicketDependent } from '@/requests/kinds/FlightTicket/FlightTicketFacts';
import { ExceptionMark } from './ExceptionMark';

type Props = {
  dependent: FlightTicketDependent;
  /** More dependents travel than the company's policy covers. */
  showException: boolean;
  /**
   * Used in the text of the explanation alone; it plays no part in deciding whether the mark is
   * shown.
   */
  no_of_dependents_covered: number;
};

/** A dependent who travels with the employee. */
export function DependentDetails({ dependent, showException, no_of_dependents_covered }: Props) {
  const { t } = useTranslation();
  const { theme } = useAppContext();
  const text = TextStyles(theme);
  const { name_i18n, date_of_birth, coverage_percentage } = dependent;
  // An undefined age hides the label. The check is against undefined rather than falsiness, so a
  // baby aged 0 still gets one.
  const age = getAgeInYears(date_of_birth ?? '');
  // The number shown is the first non-empty one of ID, passport and document, in that order. A
  // missing coverage percentage is written as 0.
  return (
    <View style={[styles.box, { borderColor: theme.BORDER }]}>
      <View style={styles.row}>
        <View style={styles.name}>
          <CustomText text={name_i18n} style={[text.textMedium14GRAY700, styles.text]} />
          <ExceptionMark
            isShown={showException}
            text={t('communication.user_policy_only_supports_count_dependents', {
              count: no_of_dependents_covered,
            })}
          />
        </View>
        {age === undefined ? null : (
          <CustomText
            text={t('label.age_in_years', { count: age }).toLowerCase()}
            style={[text.textRegular14Gray500, styles.age]}
          />
        )}
      </View>
      <CustomText
        text={dependent.id_number || dependent.passport_number || dependent.document_number}
        style={text.textRegular14Gray500}
      />
      <CustomText
        text={t('communication.covering_percent_of_the_ticket', {
          percentage: coverage_percentage ?? 0,
        })}
        style={text.textRegular14Gray500}
      />
    </View>
  );
}

/**
 * The name may shrink and the age may not, so a long name gives way before the age is squeezed.
 */
const styles = StyleSheet.create({
  box: { gap: 6, padding: 12, borderWidth: 1, borderRadius: 8 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  name: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 6 },
  text: { flexShrink: 1 },
  age: { flexShrink: 0 },
});
