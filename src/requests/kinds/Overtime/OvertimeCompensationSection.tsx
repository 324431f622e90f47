/*
 * Lists the compensation of the open request and, for users with the right to change it, adds an
 * edit button and a hint. The rights and the rows both derive from the details in the open
 * request's context, so the section takes no props. Editing happens on another screen, which
 * receives the same details.
 */
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useOvertimeEditPermissions } from '@/data/requests/rights/overtimeEditPermissions';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { RequestsV2DetailsPropertiesSection } from '../../details/blocks/RequestsV2DetailsPropertiesSection';
import { useOpenRequest } from '../../details/OpenRequestContext';
import { getOvertimeCompensationProperties } from './overtimeProperties';

/** The compensation of the overtime, which an approver may edit before deciding. */
export function OvertimeCompensationSection() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { details } = useOpenRequest();
  const { canChangeRate, canChangeCompensation } = useOvertimeEditPermissions(details);
  // Either right is enough: a user who may change only the rate still gets the button and the
  // hint.
  const canEdit = canChangeRate || canChangeCompensation;

  // The `isOvertimeCompensationEdit` flag makes `OvertimeRequestSubmission` render the
  // compensation form. Without it, the same parameters would open the form for the overtime
  // itself.
  const edit = () =>
    navigation.navigate('RequestSubmissionScreen', {
      request_type: details.request_type ?? '',
      requestDetails: details,
      user_id: details.employee?.id,
      isOvertimeCompensationEdit: true,
    });

  return (
    <RequestsV2DetailsPropertiesSection
      title={t('be.letter_templates.compensation')}
      subtitle={canEdit ? t('label.overtime_compensation_edit_hint') : undefined}
      titleContainerStyle={layoutSharedStyles.spaceBetween}
      titleAccessory={
        canEdit ? (
          <Button
            variant="tertiary"
            size="s"
            text={t('edit')}
            iconLeading={IconEnum.PenToSquare}
            onPress={edit}
          />
        ) : null
      }
      items={getOvertimeCompensationProperties(details, t)}
    />
  );
}
