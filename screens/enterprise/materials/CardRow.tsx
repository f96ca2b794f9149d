import type { CardUrls } from '@/api/agents';
import { open } from '@/core/navigation';
import { MenuRow } from '@/widgets/kit/lists/MenuRows';

export function CardRow({ card }: { card: Partial<CardUrls> }) {
  const cardList = [card.positivePictureUrl, card.negativePictureUrl, card.holdPictureUrl];
  return (
    <MenuRow
      textTitle="身份证"
      rightText="查看"
      click={() => open('SeeImgPage', { title: '身份证', cardList })}
    />
  );
}
