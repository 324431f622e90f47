/*
 * Lists the tasks of a request in a folded section, sorted by creation time and separated by
 * lines. Each entry has the task's name, the assignee below it if there is a name to show, and a
 * status badge if the task has a status.
 */
import { StyleSheet, View } from 'react-native';
import type { RequestTask } from '@/data/requests/RequestTask';
import { Badge } from '@/design-system/Badge/Badge';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { getStatusBadgeAppearance } from '../properties/getStatusBadgeAppearance';
import { getTaskStatusLabel } from '../properties/getTaskStatusLabel';
import { RequestsV2DetailsFoldedSection } from './RequestsV2DetailsFoldedSection';
import { SeparatedEntries } from './SeparatedEntries';

type Props = { tasks: readonly RequestTask[] | null | undefined };

/**
 * A task without a creation time yields an empty string and so comes before all dated ones. The
 * times are compared as text, which matches their order in time only if they share one format:
 * '2024-01-09' comes before '2024-01-10'.
 */
const getTime = ({ created_at }: RequestTask) => created_at ?? '';

/** The tasks that belong to the request, the earliest first. */
export function RequestsV2DetailsTasksSection({ tasks }: Props) {
  const { t } = useTranslation();
  // Covers null, undefined and an empty list alike.
  if (!tasks?.length) return null;
  // The list is copied first because `sort` works in place and `tasks` belongs to the caller.
  return (
    <RequestsV2DetailsFoldedSection title={t('label.tasks')}>
      <SeparatedEntries
        items={[...tasks].sort((a, b) => getTime(a).localeCompare(getTime(b)))}
        getKey={({ id }) => String(id)}
        renderItem={({ organization_task, assignee, status }) => (
          <View style={styles.task}>
            <View style={styles.texts}>
              <Typography variant="labelMedium">{organization_task?.name_i18n}</Typography>
              {assignee?.name_i18n ? (
                <Typography variant="bodySmall" appearance="tertiary">
                  {assignee.name_i18n}
                </Typography>
              ) : null}
            </View>
            {status ? (
              <Badge
                text={getTaskStatusLabel(status, t) ?? ''}
                appearance={getStatusBadgeAppearance(status)}
              />
            ) : null}
          </View>
        )}
      />
    </RequestsV2DetailsFoldedSection>
  );
}

const styles = StyleSheet.create({
  task: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  texts: { flex: 1, gap: 4 },
});
