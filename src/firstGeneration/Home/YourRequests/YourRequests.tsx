import { useEffect, useState } from 'react';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { getRequestsStatistics } from '@/data/attendance/attendanceRequestActions';
import { StepView } from '@/platform/stepView';
import { Header, type RequestMode } from './Header';
import { HomeTeamRequests } from './HomeTeamRequests';
import { MyRequestsV2 } from './MyRequestsV2';

/**
 * Pending requests: the employee's own ones, or those of the team that wait for the employee's
 * decision.
 */
export default function YourRequests() {
  const [mode, setMode] = useState<RequestMode>('my_requests');
  const [choices, setChoices] = useState(0);
  const dispatch = useAppDispatch();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the counts are loaded again for each list
  useEffect(() => void dispatch(getRequestsStatistics()), [mode]);
  const choose = (chosen: RequestMode) => {
    setMode(chosen);
    setChoices(choices + 1);
  };
  return (
    // The second press of a double press on the menu would open the card below it.
    <StepView step={choices}>
      <Header requestType={mode} setRequestType={choose} />
      {mode === 'my_requests' ? <MyRequestsV2 /> : <HomeTeamRequests />}
    </StepView>
  );
}
