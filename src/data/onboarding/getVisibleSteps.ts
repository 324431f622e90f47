import { isKuwaitEntity, KUWAIT_ADDRESS_FIELDS } from '../profile/kuwaitAddress';
import {
  isFieldVisible,
  type OnboardingTemplateStep,
  type VisibleStep,
} from './OnboardingTemplate';

const KUWAIT_KEYS: readonly string[] = KUWAIT_ADDRESS_FIELDS.map(({ key }) => key);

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
          (isKuwaitEntity(countryCode) || step.key !== 'address' || !KUWAIT_KEYS.includes(key)),
      ),
    }))
    .filter(({ fields }) => fields.length > 0);
}
