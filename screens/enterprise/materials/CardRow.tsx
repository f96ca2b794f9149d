import type { CardUrls } from '@/api/enterprise/agents';
import { useNav } from '@/core/navigation/useNav';
import { MenuRow } from '@/widgets/kit/lists/MenuRows';

export function CardRow({ card }: { card: Partial<CardUrls> }) {
  const { open } = useNav();
  const cardList = [card.positivePictureUrl, card.negativePictureUrl, card.holdPictureUrl];
  const show = () => open('SeeImgPage', { title: '身份证', cardList });
  return (
    <MenuRow
      textTitle="身份证"
      rightText="查看"
      isRightIcon
      click={cardList.some(Boolean) ? show : undefined}
    />
  );
}
