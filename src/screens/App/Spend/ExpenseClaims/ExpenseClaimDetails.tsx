import { ScrollView, StyleSheet } from 'react-native';
import { ScreenLayout } from '@/components/frames/ScreenLayout/ScreenLayout';
import { TopBarButton } from '@/components/frames/ScreenLayout/TopBarButton';
import { LoadedPart } from '@/components/messages/LoadedPart/LoadedPart';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useEditExpenseListData } from '@/data/spend/claimReads';
import { EXPENSE_CLAIM_WEB_PATH, shareExpenseLink } from '@/data/spend/shareExpenseLink';
import { ExpenseScope } from '@/data/spend/spendStatuses';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { useTranslation } from '@/i18n/useTranslation';
import { ClaimFacts } from './ClaimFacts';

/** A claim that can't be changed any more, or that is somebody else's. */
export default function ExpenseClaimDetails({ route }: ScreenProps<'ExpenseClaimDetails'>) {
  const { t } = useTranslation();
  const { claim_id, scope = ExpenseScope.MYSELF } = route.params;
  const query = useEditExpenseListData(claim_id);
  return (
    <ScreenLayout
      topBarLabel={t('spend.label.expense_details')}
      topBarChildren={
        <TopBarButton
          icon={IconEnum.Share}
          accessibilityLabel={t('spend.label.share')}
          onPress={() => void shareExpenseLink(EXPENSE_CLAIM_WEB_PATH + claim_id)}
        />
      }
    >
      <LoadedPart query={query}>
        {(claim) => (
          <ScrollView contentContainerStyle={styles.facts}>
            <ClaimFacts claim={claim} scope={scope} />
          </ScrollView>
        )}
      </LoadedPart>
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({
  facts: { gap: 24, padding: layoutPadding, paddingBottom: 32 },
});
