import {
  RecordPart,
  type RecordPartProps,
} from '@/components/frames/EmployeeRecordScreen/RecordPart';
import { useReloadFailure } from '@/components/messages/useReloadFailure';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { LegacyCard } from '../widgets/LegacyCard/LegacyCard';

type Props = RecordPartProps & { title: string };

/**
 * A card with a query of its own. While it loads, placeholders are shown; when loading fails, the
 * error below the card's title.
 */
export function CardPart({ title, query, rows, children }: Props) {
  const { textSemiBold16GRAY900 } = TextStyles(useAppContext().theme);
  useReloadFailure(query.error, !query.isLoadingError);
  if (!query.isLoading && !query.isLoadingError) return children;
  return (
    <LegacyCard>
      {query.isLoadingError ? (
        <CustomText text={title} role="heading" style={textSemiBold16GRAY900} />
      ) : null}
      <RecordPart query={query} rows={rows} />
    </LegacyCard>
  );
}
