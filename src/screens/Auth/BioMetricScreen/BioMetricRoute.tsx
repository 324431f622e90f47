import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import BioMetricScreen from './BioMetricScreen';

/** The lock over an open screen, which is shown again to whoever passes it. */
export default function BioMetricRoute() {
  const { goBack } = useAppNavigation();
  return <BioMetricScreen handleBottomsheetClose={goBack} />;
}
