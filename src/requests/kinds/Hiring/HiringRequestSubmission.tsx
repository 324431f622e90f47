/*
 * Lets the user fill in a hiring request and send it. The values live in `useRequestForm` under
 * the rules of `hiringForm`, while two requests for data supply the lists behind the dropdowns. On
 * submit, `keepOffered` compares the chosen ids with those same lists, and the result goes to
 * `form.submit` together with the id of the signed-in user.
 */
import { StyleSheet, View } from 'react-native';
import { DropDownModalField } from '@/components/fields/DropDownModal/DropDownModalField';
import { InputField } from '@/components/fields/InputField/InputField';
import { getListContent } from '@/components/fields/LookupField/getListContent';
import { useAnswer } from '@/core/store/useAnswer';
import { getHiringManagerList } from '@/data/requests/hiring/hiringRequestActions';
import { usePublicTemplatesQuery } from '@/data/requests/publicTemplates';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { FIELD_GAP } from '@/design-system/Field/errorLine';
import { IS_NARROW_SCREEN } from '@/design-system/layout/screenSize';
import { useTranslation } from '@/i18n/useTranslation';
import { DayField } from '../../form/DayField';
import { FormSection } from '../../form/FormSection';
import { narrowControl } from '../../form/narrowControl';
import { RequestAttachments } from '../../form/RequestAttachments';
import { RequestForm } from '../../form/RequestForm';
import type { RequestFormProps } from '../../form/RequestFormSettings';
import { useRequestForm } from '../../form/useRequestForm';
import { hiringForm, keepOffered } from './hiringForm';

/**
 * Stands outside the component so that each render passes the same object to the query. Four of
 * the dropdowns take their items from the answer.
 */
const TEMPLATES = {
  filters: {
    area: true,
    business_unit: true,
    department: { hierarchical: false },
    employment_type: true,
    location: true,
  },
};
/**
 * Filters the people offered as hiring manager by this permission.
 */
const RECRUITERS = { filter: { permission_name: 'manage_applicant_tracking_system' } };

export default function HiringRequestSubmission({ params }: RequestFormProps) {
  const { t } = useTranslation();
  const form = useRequestForm(hiringForm, { params });
  // Most fields bind themselves through `control`. `set` is for the start day, because `DayField`
  // takes a plain value and reports changes through `onChange`.
  const { control, values: hiring, set } = form;
  // The signed-in user, who can differ from `params.user_id`, the employee the form is opened for.
  // `getBody` sends this id as `employee_id`, so the two must not be swapped.
  const filedBy = useCurrentUser((user) => user?.id);
  const templates = usePublicTemplatesQuery({ params: TEMPLATES });
  const recruiters = useAnswer(getHiringManagerList, { params: RECRUITERS });
  // The keys must equal the names of the form fields, since `keepOffered` looks up each list by
  // the name of its choice. A list is undefined until its data has arrived, and the choice is then
  // kept. With ids 3 and 5 in the list, a chosen '7' is sent as empty; without a list it stays
  // '7'.
  const lists = {
    location_id: templates.data?.location,
    employment_type_id: templates.data?.employment_type,
    business_unit_id: templates.data?.business_unit,
    department_id: templates.data?.department,
    hiring_manager_id: recruiters.data?.data?.employees,
  };
  // `as const` keeps the property names as literal types instead of widening them to `string`.
  const choice = { control, itemValue: 'id', itemLabel: 'name_i18n' } as const;
  // For the four dropdowns that depend on the templates query. The hiring manager spreads `choice`
  // instead, because its list has its own query and so its own list content. The location sets
  // `itemLabel` after the spread, which is why `address_i18n` wins over `name_i18n`.
  const template = { ...choice, listContent: getListContent(templates) };
  // `hasReason` and `hasAttachments` are off because this form places its own notes field and
  // attachments among the sections below. Submitting stays disabled while either title is empty.
  return (
    <RequestForm
      form={{ ...form, employeeId: params.user_id }}
      hasReason={false}
      hasAttachments={false}
      isSubmitDisabled={!hiring.titleEn || !hiring.titleAr}
      onSubmit={() => void form.submit({ filedBy, ...keepOffered(hiring, lists) })}
    >
      <FormSection title={t('hiringDetails')}>
        <View style={styles.titles}>
          <InputField
            control={control}
            name="titleEn"
            label={t('job_title_en')}
            placeHolder={t('enter_job_title')}
            style={styles.title}
          />
          <InputField
            control={control}
            name="titleAr"
            label={t('job_title_ar')}
            placeHolder={t('enter_job_title')}
            style={styles.title}
          />
        </View>
        <InputField
          control={control}
          name="vacancies"
          label={t('no_vacancies')}
          placeHolder={t('enter_no_vacancies')}
          keyboardTypeInput="numeric"
        />
        <DayField
          label="expected_start_date"
          placeHolder={t('EnterAdate')}
          day={hiring.startDay}
          onChange={(startDay) => set({ startDay })}
        />
        <DropDownModalField
          {...template}
          name="location_id"
          itemLabel="address_i18n"
          items={lists.location_id}
          label={t('location_opt')}
          placeholder={t('select_location')}
        />
        <DropDownModalField
          {...template}
          name="employment_type_id"
          items={lists.employment_type_id}
          label={t('job_type')}
          placeholder={t('select_job')}
        />
        <DropDownModalField
          {...template}
          name="business_unit_id"
          items={lists.business_unit_id}
          label={t('busines_unit')}
          placeholder={t('select_business')}
        />
        <DropDownModalField
          {...template}
          name="department_id"
          items={lists.department_id}
          label={t('department_opt')}
          placeholder={t('select_department')}
        />
        <DropDownModalField
          {...choice}
          listContent={getListContent(recruiters)}
          name="hiring_manager_id"
          items={lists.hiring_manager_id}
          label={t('hiring_manager')}
          placeholder={t('select_hiring_manager')}
        />
        <InputField
          control={control}
          name="description"
          label={t('job_description_opt')}
          placeHolder={t('enter_job_desc')}
          multiline
        />
        <RequestAttachments control={narrowControl(control)} />
      </FormSection>
      <FormSection>
        <InputField control={control} name="reason" label={t('notes_opt')} multiline />
      </FormSection>
    </RequestForm>
  );
}

/**
 * Chosen once when the module loads: the titles are stacked on a narrow screen, and otherwise
 * share a row in equal halves.
 */
const styles = StyleSheet.create({
  // Aligned at the bottom: one of the Arabic labels may take two lines and the other only one.
  titles: IS_NARROW_SCREEN
    ? { gap: FIELD_GAP }
    : { flexDirection: 'row', alignItems: 'flex-end', gap: 12 },
  title: IS_NARROW_SCREEN ? {} : { flex: 1 },
});
