/*
 * Turns the offered assets into the options of a multiple choice, with the asset's id as value and
 * its translated name as label. The selection is kept by the caller.
 */
import type { Choice } from '@/components/fields/MultiSelect/selection';
import type { Asset } from '@/data/requests/asset/assetRequestActions';
import { images } from '@/design-system/images/images';
import { useTranslation } from '@/i18n/useTranslation';
import { ChoicesField } from './ChoicesField';
import { FormSection } from './FormSection';

type Props = {
  /**
   * Undefined is treated as an empty list, for which `ChoicesField` dims the field.
   */
  offered: readonly Asset[] | undefined;
  chosen: Choice[];
  /**
   * Receives the whole new selection, from which `ChoicesField` has already dropped the entries
   * marked with `_destroy`.
   */
  onChange: (chosen: Choice[]) => void;
};

/** The assets that the employee asks for or gives back. */
export function AssetsField({ offered = [], chosen, onChange }: Props) {
  const { t } = useTranslation();
  return (
    <FormSection title={t('assetDetails')}>
      <ChoicesField
        label={t('assetType')}
        placeHolder={t('selectAssetType')}
        icon={images.coinsHand}
        options={offered.map(({ id, name_i18n }) => ({ value: id, label: name_i18n }))}
        selected={chosen}
        onChange={onChange}
      />
    </FormSection>
  );
}
