/*
 * Fetches the kinds of request that apply to one employee and lays them out in titled sections of
 * a grid. The answer passes through `getKindsFor`, which depends on whether the request is for a
 * member, and then through `getTeamRequestSections`, which matches it with the catalogue and marks
 * the chosen kind. No choice is stored here: a press goes to the parent, which hands the key back
 * as `chosenKey`.
 */
import { StyleSheet, View } from 'react-native';
import { LoadFailure } from '@/components/messages/LoadFailure/LoadFailure';
import { LoadingModal } from '@/components/messages/LoadingModal/LoadingModal';
import { SheetScrollView } from '@/components/sheets/BottomSheetModal/SheetScrollView';
import { useAnswer } from '@/core/store/useAnswer';
import { getApplicableRequests } from '@/data/attendance/attendanceRequestActions';
import { getKindsFor } from '@/data/requests/getKindsFor';
import { images } from '@/design-system/images/images';
import { Picture } from '@/design-system/images/Picture';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { RequestKindGrid } from '@/requests/catalogue/RequestKindGrid';
import type { RequestKindSection } from '../../data/requests/TEAM_REQUEST_DATA';
import { getTeamRequestSections, type TeamRequestChoice } from './getTeamRequestSections';

type Props = {
  catalogue: readonly RequestKindSection[];
  employeeId: number | undefined;
  isForMember: boolean;
  /**
   * The `key` of a `TeamRequestChoice`, such as 'finance-LoanRequest-loan-0'. With undefined, no
   * kind is marked.
   */
  chosenKey: string | undefined;
  /** The height of the footer, which covers the end of the list. */
  paddingBottom: number;
  onPress: (kind: TeamRequestChoice) => void;
};

/**
 * The kinds of request that an employee may file. They are requested again at each opening, because
 * the company's rules may change.
 */
export function RequestKindSections({
  catalogue,
  employeeId,
  isForMember,
  chosenKey,
  paddingBottom,
  onPress,
}: Props) {
  const { t } = useTranslation();
  const text = TextStyles(useAppContext().theme);
  const { data, error, isFetching, refetch } = useAnswer(getApplicableRequests, employeeId);
  // Stays undefined until there is data, and so does `sections`, so that the pictures for empty
  // sections don't show during the first load. An answer without `request_types` counts as an
  // empty list. The sort compares 0 for a filled section with 1 for an empty one and is stable:
  // sections with 0, 2, 0 and 1 kinds come out as 2, 1, 0, 0. It sorts in place, which is fine
  // because `getTeamRequestSections` returns a new array.
  const applicable = data && getKindsFor(isForMember, data.data?.request_types ?? []);
  // Sections without applicable kinds come last.
  const sections =
    applicable &&
    getTeamRequestSections(catalogue, applicable, chosenKey).sort(
      (one, other) => Number(one.requests.length === 0) - Number(other.requests.length === 0),
    );

  // An error takes the place of the sections only if there are none to show, and it is hidden
  // during a retry, when the loading modal is up instead.
  return (
    <View style={styles.area}>
      <SheetScrollView
        contentContainerStyle={[styles.sections, { paddingBottom: paddingBottom + 16 }]}
      >
        {sections?.map(({ title, requests }) => (
          <View key={title} style={styles.section}>
            <CustomText role="heading" text={t(title)} style={text.textMedium16Gray700} />
            {requests.length > 0 ? (
              <RequestKindGrid kinds={requests} onPress={onPress} />
            ) : (
              <View style={styles.empty}>
                <Picture source={images.reqEmptyStateIcon} size={150} />
                <CustomText text={t('no_requests_available')} style={text.textSemiBold16Blackish} />
              </View>
            )}
          </View>
        ))}
        {error && !sections && !isFetching ? (
          <LoadFailure error={error} onRetry={() => void refetch()} />
        ) : null}
      </SheetScrollView>
      <LoadingModal loading={isFetching} />
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1 },
  sections: { flexGrow: 1, gap: 20, padding: 16 },
  section: { gap: 12 },
  empty: { alignItems: 'center', gap: 10 },
});
