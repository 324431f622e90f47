import { isKuwaitAddressField, isKuwaitEntity } from '../profile/kuwaitAddress';
import {
  isFieldVisible,
  type OnboardingTemplateStep,
  type VisibleStep,
} from './OnboardingTemplate';

/**
 * What is asked of somebody. Parts of an address that their country doesn't have are not, even where
 * the template requires them: nobody could answer.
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
