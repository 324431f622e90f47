import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { AttendanceOf } from './AttendanceOf';

/** The attendance tab. Opened from a profile, it shows the attendance of that employee. */
export default function AttendanceScreen({ route }: ScreenProps<'AttendanceScreen'>) {
  const me = useCurrentUser();
  const opened = route.params?.user;
  const employee = opened ?? me;
  const id = employee?.id;
  if (!id) return null;
  return <AttendanceOf key={id} employee={{ ...employee, id }} isOpened={!!opened} />;
}
