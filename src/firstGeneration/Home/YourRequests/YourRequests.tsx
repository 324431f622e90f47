import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { getRequestsStatistics } from '@/data/attendance/attendanceRequestActions';
import { Header, type RequestMode } from './Header';
import { HomeTeamRequests } from './HomeTeamRequests';
import { MyRequestsV2 } from './MyRequestsV2';

/**
 * Pending requests: the employee's own ones, or those of the team that wait for the employee's
 * decision.
 */
export default function YourRequests() {
  const [mode, setMode] = useState<RequestMode>('my_requests');
  const dispatch = useAppDispatch();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the counts are loaded again for each list
  useEffect(() => void dispatch(getRequestsStatistics()), [mode]);
  return (
    <View>
      <Header requestType={mode} setRequestType={setMode} />
      {mode === 'my_requests' ? <MyRequestsV2 /> : <HomeTeamRequests />}
    </View>
  );
}
