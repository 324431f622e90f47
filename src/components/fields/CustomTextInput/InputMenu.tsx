import { useTranslation } from '@/i18n/useTranslation';
import { SearchableSelectSheet } from '../SearchableSelectSheet/SearchableSelectSheet';
import type { SelectSheetItem } from '../SearchableSelectSheet/SelectSheetItem';

type Props = { name: string; data?: readonly SelectSheetItem[] };

/** The choice is a value of the surrounding `FormProvider`. */
export default function InputMenu({ name, data }: Props) {
  const { t } = useTranslation();
  return (
    <SearchableSelectSheet
      onlyDropDown
      name={name}
      data={data}
      sheetLabel={t('label.category')}
      sectionLabel={t('placeholder.select_category')}
    />
  );
}
