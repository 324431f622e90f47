/*
 * Loads the terms and shows them as scrolling HTML in a tall sheet, above a fixed pair of buttons.
 * The buttons only report the choice; the sheet closes when the owner sets `showEwaTerms` to
 * false, and `onClose` follows once it has closed. `TermsConsent` relies on that order: it notes
 * the acceptance in `onAccept` and acts on it in `onClose`.
 */
import { StyleSheet } from 'react-native';
import { useEwaTnc } from '@/data/wageAccess/ewaApi';
import { Button } from '@/design-system/Button/Button';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { ButtonPair, pairedButton } from '../../frames/KeyboardFooter/ButtonPair';
import { LoadedPart } from '../../messages/LoadedPart/LoadedPart';
import { MemoizedRenderHtml } from '../../messages/MemoizedRenderHtml/MemoizedRenderHtml';
import { SheetScrollView } from '../BottomSheetModal/SheetScrollView';
import { SheetFooter, TitledSheet } from '../TitledSheet/TitledSheet';

type Props = {
  showEwaTerms: boolean;
  /** Called when the sheet has closed, however it was closed. */
  onClose: () => void;
  /**
   * Called by the cancel button only. The cross in the title leads straight to `onClose`.
   */
  onCancel: () => void;
  onAccept: () => void;
  /**
   * Adds to the built-in condition: accepting is also disabled as long as there are no terms to
   * read.
   */
  disableBtn?: boolean;
};

/** The terms and conditions of wage access, to accept or decline. */
export function TncBottomSheet({
  showEwaTerms,
  onClose,
  onCancel,
  onAccept,
  disableBtn = false,
}: Props) {
  const { t } = useTranslation();
  // One query supplies the title, the text and the condition for accepting. Until it has data, the
  // title is empty.
  const terms = useEwaTnc();
  // `isTall` gives the sheet a height that doesn't depend on its content, so the scroll view can
  // fill the space between title and footer however long the terms are.
  return (
    <TitledSheet isTall isVisible={showEwaTerms} title={terms.data?.title ?? ''} onClose={onClose}>
      <SheetScrollView style={layoutSharedStyles.flex} contentContainerStyle={styles.terms}>
        <LoadedPart query={terms}>
          {({ details = '' }) => <MemoizedRenderHtml source={{ html: details }} />}
        </LoadedPart>
      </SheetScrollView>
      <SheetFooter>
        <ButtonPair>
          <Button
            variant="secondary"
            text={t('action.cancel')}
            onPress={onCancel}
            style={pairedButton}
          />
          <Button
            text={t('label.accept_and_proceed')}
            disabled={disableBtn || !terms.data}
            onPress={onAccept}
            style={pairedButton}
          />
        </ButtonPair>
      </SheetFooter>
    </TitledSheet>
  );
}

const styles = StyleSheet.create({
  terms: { paddingHorizontal: layoutPadding, paddingBottom: 16 },
});
