import type { lifeCircle } from '@/api/lifeCircle';
import { refuseSensitive } from '@/sandbox/areas/common/sensitive';
import { keepPicture } from '@/sandbox/books/pictures';
import { numbered } from '@/sandbox/books/residents';
import { callersStation, logChange } from '@/sandbox/books/stations';
import { refuse, type Handlers } from '@/sandbox/server/call';
import type { Town } from '@/sandbox/town';

export type LifeCircle = { id: string; stationId: string; notice: string; background: string };

export const emptyLifeCircles = () => ({ lifeCircles: [] as LifeCircle[] });

export function seedLifeCircles(town: Town) {
  town.lifeCircles.push({
    id: '9006',
    stationId: '7006',
    notice: '欢迎锦绣花园的邻居们！闲置转让、拼单、寻物都可以发在这里。',
    background: numbered('post', 40),
  });
}

export const lifeCircleHandlers: Handlers<typeof lifeCircle> = {
  'station/updateServiceStationLifeCircle'(town, call) {
    const station = callersStation(town, call);
    const { lifeCircleId, notice, background } = call.params;
    const circle = town.lifeCircles.find(({ id }) => id === String(lifeCircleId));
    if (circle?.stationId !== station.id) refuse(400, '生活圈不存在');
    if (notice) refuseSensitive(notice);
    if (background) {
      circle.background = keepPicture(town, background);
      logChange(town, call, '修改了生活圈背景图');
    }
    if (notice) {
      circle.notice = notice;
      logChange(town, call, '修改了生活圈公告');
    }
    call.say('修改成功');
    return {};
  },
};
