import { isKuwaitAddressField, isKuwaitEntity } from '../profile/kuwaitAddress';
import {
  isFieldVisible,
  type OnboardingTemplateStep,
  type VisibleStep,
} from './OnboardingTemplate';

/**
 * The steps and fields that an employee has to fill in. Address fields that don't exist in their
 * country are left out even when the template requires them, because nobody could fill them in.
 */
export function getVisibleSteps(
  template: readonly OnboardingTemplateStep[],
  countryCode: string | undefined,
): VisibleStep[] {
  return template
    .map((step) => ({
      ...step,
      fields: (step.fields ?? []).filter(
        ({ key }) =>
          isFieldVisible(step.fields, key) &&
          (isKuwaitEntity(countryCode) || step.key !== 'address' || !isKuwaitAddressField(key)),
      ),
    }))
    .filter(({ fields }) => fields.length > 0);
}
