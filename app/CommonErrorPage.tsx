/*
 * Wraps the system error view so that it can be a screen.
 */
import { SystemErrorView } from './SystemErrorView';

export default function CommonErrorPage() {
  return <SystemErrorView />;
}
