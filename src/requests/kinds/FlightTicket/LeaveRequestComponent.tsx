/*
 * Lets the employee link one of their leaves to the flight. A box shows the linked leave or a
 * placeholder and opens a sheet with the list; tapping a row reports the leave's number to the
 * caller and closes the sheet. The choice itself lives with the caller, and only the open state is
 * kept here. The box finds the leave to show by looking up the caller's number in the loaded list.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { getListContent } from '@/components/fields/LookupField/getListContent';
import { OptionList } from '@/components/fields/OptionList/OptionList';
import { PickerSheet } from '@/components/sheets/PickerSheet/PickerSheet';
import { useAnswer } from '@/core/store/useAnswer';
import { getLeaveRequestData } from '@/data/requests/flightTicket/flightTicketRequestActions';
import { drawings } from '@/design-system/images/drawings';
import { IconCreator } from '@/design-system/images/IconCreator';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { FormSection } from '../../form/FormSection';
import { LeaveRequestItem } from './LeaveRequestItem';

type Props = {
  /**
   * The employee whose leaves are offered.
   */
  userId: number;
  /** The number of the linked leave. */
  selectedLeaveRequest: number | null;
  /**
   * Called as soon as a row is tapped, without a separate confirmation.
   */
  onSelectedLeaveRequest: (sequentialId: number) => void;
};

/** Links the flight to a leave, which makes it easier to approve. */
export function LeaveRequestComponent({
  userId,
  selectedLeaveRequest,
  onSelectedLeaveRequest,
}: Props) {
  const { t } = useTranslation();
  const { theme } = useAppContext();
  const [isOpen, setIsOpen] = useState(false);
  const answer = useAnswer(getLeaveRequestData, userId);
  // Empty while loading and after a failure, not just when there are no leaves. That is why the
  // "no results" text also checks `answer.data`; without that check it would show during loading.
  const leaves = answer.data?.data?.requests ?? [];
  // Undefined when nothing is linked or when the number isn't in the list: with leaves 21 and 24
  // and a selected 30, the box shows the placeholder although the caller still holds 30. Rows are
  // compared with this object by identity, which works because it comes from the same array.
  const linked = leaves.find(({ sequential_id }) => sequential_id === selectedLeaveRequest);
  // Both the text of the empty box and the title of the sheet.
  const placeholder = t('placeholder.add_annual_leave_request_id');
  return (
    <FormSection title={`${t('label.leave_request')} ${t('label.optional-1')}`}>
      <Typography appearance="tertiary">
        {t('description.linking_a_valid_leave_request_increases_approval_chances.')}
      </Typography>
      <Pressable
        role="button"
        onPress={() => setIsOpen(true)}
        style={({ pressed }) => [
          styles.box,
          { borderColor: theme.GRAY },
          pressed && styles.pressed,
        ]}
      >
        {linked ? (
          <LeaveRequestItem leave={linked} />
        ) : (
          <Typography appearance="tertiary" style={styles.text}>
            {placeholder}
          </Typography>
        )}
        <IconCreator Icon={drawings.chevronDown} size={18} color={theme.PRIMARY500} />
      </Pressable>
      <PickerSheet isVisible={isOpen} title={placeholder} onClose={() => setIsOpen(false)}>
        {getListContent(answer) ?? (
          <OptionList
            rows={leaves}
            getKey={({ sequential_id }) => String(sequential_id)}
            isChosen={(leave) => leave === linked}
            renderRow={(leave) => (
              <Pressable
                role="radio"
                aria-checked={leave === linked}
                onPress={() => {
                  // Tapping the row that is already linked sends the same number again; it doesn't
                  // remove the link.
                  onSelectedLeaveRequest(leave.sequential_id);
                  setIsOpen(false);
                }}
                style={({ pressed }) => [styles.row, pressed && styles.pressed]}
              >
                <LeaveRequestItem leave={leave} />
                {leave === linked ? (
                  <IconCreator Icon={drawings.check} size={20} color={theme.PRIMARY700} />
                ) : null}
              </Pressable>
            )}
          />
        )}
        {answer.data && leaves.length === 0 ? (
          <View style={styles.nothing}>
            <Typography align="center" appearance="tertiary">
              {t('description.no_results_found')}
            </Typography>
          </View>
        ) : null}
      </PickerSheet>
    </FormSection>
  );
}

/**
 * `minHeight` lets the box grow when a leave with its two rows replaces the placeholder. The
 * negative `outlineOffset` draws a row's outline inside its edges, so that it doesn't run over the
 * neighbouring rows.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 46,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
  },
  text: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16, outlineOffset: -3 },
  pressed: { opacity: 0.7 },
  nothing: { padding: 24, paddingBottom: 48 },
});
