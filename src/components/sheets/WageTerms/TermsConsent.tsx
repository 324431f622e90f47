import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Checkbox } from '@/design-system/Checkbox/Checkbox';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { TncBottomSheet } from './TncBottomSheet';

type Props = {
  /** Contains the words "terms and conditions", which become a link to the terms. */
  sentence: string;
  isGiven: boolean;
  onChange: (isGiven: boolean) => void;
  /** Called when the person accepts in the sheet with the terms, which counts as going ahead. */
  onAccept: () => void;
  isAcceptDisabled?: boolean;
};

/** A link that can be focused with the keyboard. */
const LINK = { accessibilityRole: 'link', tabIndex: 0 } as const;

export function TermsConsent({ sentence, isGiven, onChange, onAccept, isAcceptDisabled }: Props) {
  const { t } = useTranslation();
  const [isOpen, setIsOpen] = useState(false);
  const isAccepted = useRef(false);
  const terms = t('terms_and_conditions');
  const [before, after] = sentence.split(terms);
  const close = () => setIsOpen(false);
  return (
    <View style={styles.row}>
      <Checkbox checked={isGiven} onChange={onChange} accessibilityLabel={sentence} />
      <Typography appearance="secondary" style={layoutSharedStyles.flex}>
        {before}
        <Typography
          variant="labelMedium"
          decoration="underline"
          {...LINK}
          onPress={() => setIsOpen(true)}
        >
          {terms}
        </Typography>
        {after}
      </Typography>
      <TncBottomSheet
        showEwaTerms={isOpen}
        disableBtn={isAcceptDisabled}
        onCancel={close}
        onAccept={() => {
          isAccepted.current = true;
          close();
        }}
        onClose={() => {
          close();
          // Called after the sheet has closed, because the next sheet would open below one that
          // still slides out.
          if (isAccepted.current) onAccept();
          isAccepted.current = false;
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
});
