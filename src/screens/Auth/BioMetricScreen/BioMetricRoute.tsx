import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import BioMetricScreen from './BioMetricScreen';

/** The lock as a route of its own: passing it returns to the screen below. */
export default function BioMetricRoute() {
  const { goBack } = useAppNavigation();
  return <BioMetricScreen handleBottomsheetClose={goBack} />;
}
