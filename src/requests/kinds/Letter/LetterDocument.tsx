import { StyleSheet, View } from 'react-native';
import { Button } from '@/design-system/Button/Button';
import { Icon } from '@/design-system/Icon/Icon';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { RequestsV2DetailsSection } from '../../details/blocks/RequestsV2DetailsSection';
import { useLetterPdf } from './useLetterPdf';

/** The letter itself, to keep or to look at. */
export function LetterDocument() {
  const { t } = useTranslation();
  const { fileName, running, preview, save } = useLetterPdf();
  return (
    <RequestsV2DetailsSection title={t('attachment')}>
      <View style={styles.row}>
        <Icon icon={IconEnum.Paperclip} size={4} />
        <Typography variant="titleSmall" appearance="secondary" style={styles.name}>
          {fileName}
        </Typography>
        <Button
          variant="secondary"
          iconLeading={IconEnum.ArrowDownToBracket}
          accessibilityLabel={`${t('download')} ${fileName}`}
          loading={running === 'save'}
          disabled={running !== undefined}
          onPress={save}
        />
        <Button
          variant="secondary"
          iconLeading={IconEnum.Eye}
          accessibilityLabel={`${t('view')} ${fileName}`}
          loading={running === 'preview'}
          disabled={running !== undefined}
          onPress={preview}
        />
      </View>
    </RequestsV2DetailsSection>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1 },
});
