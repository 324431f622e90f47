import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getListContent } from '@/components/fields/LookupField/getListContent';
import { useAnswer } from '@/core/store/useAnswer';
import type { CustomRequestDetails } from '@/data/requests/custom/CustomRequestType';
import { CustomTypeLoad, GetEmployeeList } from '@/data/requests/custom/customRequestActions';
import { Empty } from '@/design-system/Empty/Empty';
import { FIELD_GAP } from '@/design-system/Field/errorLine';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { useTranslation } from '@/i18n/useTranslation';
import { getLocalizedFullName } from '@/utils/personNames';
import { FormSection } from '../../form/FormSection';
import { RequestForm } from '../../form/RequestForm';
import type { RequestFormProps } from '../../form/RequestFormSettings';
import { useRequestForm } from '../../form/useRequestForm';
import { CustomField } from './CustomField';
import { getCustomForm } from './customForm';
import { getCustomInputs } from './getCustomInputs';

/** The form of a kind that the company made itself. */
export default function CustomReqSubmission({ params }: RequestFormProps) {
  const { t } = useTranslation();
  const request = params.requestDetails as CustomRequestDetails | undefined;
  const kind = useAnswer(CustomTypeLoad, request ? undefined : params.request_id);
  // An edited request keeps the fields with which it was filed, even if its kind has others today.
  const active = kind.data?.data?.request_type?.active_version;
  // Only the first version is used: a reload could otherwise replace fields that are being filled
  // in.
  const [opened, setOpened] = useState(active);
  if (active && !opened) setOpened(active);
  const version = request?.request_type_version ?? opened;
  const rows = getCustomInputs(version?.fields ?? {});
  const form = useRequestForm(getCustomForm(rows.flat(), params.request_id), { params });

  const asksForEmployees = rows.flat().some(({ type }) => type === 'employees_selector');
  const employees = useAnswer(GetEmployeeList, asksForEmployees ? 'name_avatar_only' : undefined);
  // Employees who have left the company are missing from the list, so their names come from the
  // request.
  const chosen = (request?.selected_employees ?? []).flatMap(({ id, ...person }) =>
    id ? { id, name_i18n: getLocalizedFullName(person) } : [],
  );
  // Without the definitions of its fields, sending the request would delete the stored answers.
  if (request && !version) {
    return <Empty avatarIcon={IconEnum.TriangleExclamation} title={t('something_went_wrong')} />;
  }
  return (
    <RequestForm
      form={form}
      needs={[kind]}
      hasReason={false}
      hasAttachments={false}
      submitText={t('submit_changes')}
    >
      {version && rows.length === 0 ? (
        <Empty avatarIcon={IconEnum.ClipboardCheck} title={t('customEmptyRequestMesg')} />
      ) : null}
      {rows.length > 0 ? (
        <FormSection title={t('requestDetails')}>
          {rows.map((row) => (
            <View key={row[0]?.key} style={styles.row}>
              {row.map((input) => (
                <View key={input.key} style={styles.field}>
                  <CustomField
                    input={input}
                    control={form.control}
                    employees={employees.data?.data?.employees ?? []}
                    chosen={chosen}
                    employeesContent={getListContent(employees)}
                  />
                </View>
              ))}
            </View>
          ))}
        </FormSection>
      ) : null}
    </RequestForm>
  );
}

const styles = StyleSheet.create({
  // Two days of a period stand side by side only where both names fit on one line.
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 10, rowGap: FIELD_GAP },
  field: { flexGrow: 1, flexShrink: 1, minWidth: '48%' },
});
