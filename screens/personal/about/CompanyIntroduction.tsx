import { ServerPage } from './ServerPage';

export default function CompanyIntroduction() {
  return <ServerPage aboutType={0} />;
}
