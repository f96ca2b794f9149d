import { ServerPage } from './ServerPage';

export default function MemberStrategy() {
  return <ServerPage aboutType={1} edge={12} />;
}
