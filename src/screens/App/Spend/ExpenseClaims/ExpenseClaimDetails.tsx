/*
 * Loads a claim by the id in the route and shows its facts read-only, above a share button that
 * stays at the bottom. `LoadedPart` renders the facts once the query has a claim. Touches on a PDF
 * receipt travel up from `ClaimFacts` to this screen, which then stops its own scrolling.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import {
  BottomStickyBlurView,
  STICKY_ROOM,
} from '@/components/frames/BottomStickyBlurView/BottomStickyBlurView';
import { ScreenLayout } from '@/components/frames/ScreenLayout/ScreenLayout';
import { LoadedPart } from '@/components/messages/LoadedPart/LoadedPart';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useEditExpenseListData } from '@/data/spend/claimReads';
import { EXPENSE_CLAIM_WEB_PATH, shareExpenseLink } from '@/data/spend/shareExpenseLink';
import { ExpenseScope } from '@/data/spend/spendStatuses';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { ClaimFacts } from './ClaimFacts';

/** A claim that can't be changed any more, or that is somebody else's. */
export default function ExpenseClaimDetails({ route }: ScreenProps<'ExpenseClaimDetails'>) {
  const { t } = useTranslation();
  // A route without a scope counts as the user's own claims.
  const { claim_id, scope = ExpenseScope.MYSELF } = route.params;
  // True between the start and the end of a touch on the PDF. The page doesn't scroll in that
  // time, so the drag moves the document instead of both competing for it.
  const [isReadingPdf, setIsReadingPdf] = useState(false);
  const query = useEditExpenseListData(claim_id);
  // The link is built from the route's id, so sharing is possible while the claim is still
  // loading. A reload that fails with a claim already on display keeps the button too.
  return (
    <ScreenLayout topBarLabel={t('spend.label.expense_details')}>
      <View style={layoutSharedStyles.flex}>
        <LoadedPart query={query}>
          {(claim) => (
            <ScrollView scrollEnabled={!isReadingPdf} contentContainerStyle={styles.facts}>
              <ClaimFacts
                claim={claim}
                scope={scope}
                onPdfTouchStart={() => setIsReadingPdf(true)}
                onPdfTouchEnd={() => setIsReadingPdf(false)}
              />
            </ScrollView>
          )}
        </LoadedPart>
      </View>
      {/* A claim that couldn't be loaded can't be shared. */}
      {!query.isLoadingError && (
        <BottomStickyBlurView>
          <Button
            variant="secondary"
            iconLeading={IconEnum.Share}
            text={t('spend.label.share')}
            onPress={() => void shareExpenseLink(EXPENSE_CLAIM_WEB_PATH + claim_id)}
          />
        </BottomStickyBlurView>
      )}
    </ScreenLayout>
  );
}

/**
 * The room at the bottom lets the last facts scroll clear of the sticky button, which lies over
 * the list.
 */
const styles = StyleSheet.create({
  facts: { gap: 24, padding: layoutPadding, paddingBottom: STICKY_ROOM },
});
