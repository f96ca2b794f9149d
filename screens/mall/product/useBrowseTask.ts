import { useEffect } from 'react';

import { now } from '@/core/clock';
import { useNewest } from '@/core/hooks/useNewest';
import { HttpClient } from '@/core/net/HttpClient';

type Task = { taskId?: string; taskTime?: number };

/**
 * Reports a task as done once the product has been looked at for `taskTime` seconds since it was
 * loaded. Returns how to report it at once.
 */
export function useBrowseTask({ taskId, taskTime }: Task, loadedAt: number | undefined) {
  const report = useNewest(() => {
    if (taskId) void HttpClient.post('userPersonalCenter/taskAccomplished', { taskId });
  });
  useEffect(() => {
    if (!taskId || !taskTime || loadedAt === undefined) return;
    const startedAt = now();
    const timer = setInterval(() => {
      if (now() - startedAt < taskTime * 1000) return;
      clearInterval(timer);
      report();
    }, 300);
    return () => clearInterval(timer);
  }, [taskId, taskTime, loadedAt, report]);
  return report;
}
