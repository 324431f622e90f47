/*
 * Wraps a bottom sheet that shows one explanatory text under a header. The parent opens it through
 * the ref's handle, which forwards to the inner sheet's own ref, while the header's close button
 * uses the same closeModal that the handle exposes.
 */
import { type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import {
  BottomSheetModal,
  type BottomSheetModalRef,
} from '@/components/sheets/BottomSheetModal/BottomSheetModal';
import { SheetScrollView } from '@/components/sheets/BottomSheetModal/SheetScrollView';
import { PickerHeader } from '@/components/sheets/PickerSheet/PickerHeader';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';

export type FlightTicketPolicyExceptionModalRef = {
  /** Opens the sheet. Despite its name, it never closes it. */
  toggle: () => void;
  /**
   * Dismisses the sheet, as the header's close button does.
   */
  closeModal: () => void;
};

type Props = {
  ref?: Ref<FlightTicketPolicyExceptionModalRef>;
  policyExceptionText?: string;
};

/** Explains why a detail of a flight ticket is not covered by the company's policy. */
export function FlightTicketPolicyExceptionModal({ ref, policyExceptionText = '' }: Props) {
  const { t } = useTranslation();
  const sheet = useRef<BottomSheetModalRef>(null);
  const closeModal = () => sheet.current?.dismiss();
  // The handle is rebuilt on each render, which is harmless because its functions look up
  // sheet.current when called. Before the sheet is mounted, both calls do nothing.
  useImperativeHandle(ref, () => ({ toggle: () => sheet.current?.present(), closeModal }));
  return (
    <BottomSheetModal ref={sheet} snapPoints={['25%']} handleIndicatorStyle={styles.handle}>
      <PickerHeader title={t('communication.policy_exception')} onClose={closeModal} />
      <SheetScrollView contentContainerStyle={styles.text}>
        <Typography>{policyExceptionText}</Typography>
      </SheetScrollView>
    </BottomSheetModal>
  );
}

/**
 * The drag handle is made transparent, not removed, so it still takes up its space.
 */
const styles = StyleSheet.create({ handle: { opacity: 0 }, text: { padding: 16 } });
