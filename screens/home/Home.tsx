import { UnbuiltScreen } from '@/widgets/kit/page/UnbuiltScreen';
import { useStartJobs } from './useStartJobs';

export default function Home() {
  const { sharedDialog } = useStartJobs();
  return (
    <>
      <UnbuiltScreen />
      {sharedDialog}
    </>
  );
}
