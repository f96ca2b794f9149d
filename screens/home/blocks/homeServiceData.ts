import type { PictureName } from '@/core/look/pictures';

type Service = { id: string; title: string; img: PictureName };

/** The services at the top of the Home tab, which decides by `id` what each opens. */
export const data: Service[] = [
  { id: '01', title: '服务站', img: 'home_icon_fuwuzhan' },
  { id: '04', title: 'Tavi租房', img: 'home_icon_zufang' },
  { id: '03', title: 'Tavi拉货', img: 'home_icon_peisong' },
  { id: '02', title: '快递收发', img: 'home_icon_kuaidi' },
  { id: '05', title: 'Tavi跑腿', img: 'home_icon_paotui' },
];
