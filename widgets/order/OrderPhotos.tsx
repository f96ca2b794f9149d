import { SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { space } from '@/core/look/theme';
import { withLastKept, withoutPhoto } from '@/widgets/kit/pictures/photoList';
import { PhotoTiles } from '@/widgets/kit/pictures/PhotoTiles';
import { pickPictures } from '@/widgets/kit/pictures/pickPictures';

type Props = {
  pictures: readonly string[];
  change: (edit: (held: readonly string[]) => string[]) => void;
  addTile?: 'first';
};

const most = 5;

/** Up to five photos in an order's card, as evidence or for a review. */
export function OrderPhotos({ pictures, change, addTile }: Props) {
  const add = async () => {
    const picked = await pickPictures({ count: Infinity });
    change((held) => withLastKept(held, picked, most));
  };
  return (
    <PhotoTiles
      pictures={pictures}
      most={most}
      addTile={addTile}
      width={SCREEN_WIDTH - 4 * space.edge}
      onAdd={add}
      onDelete={(index) => change((held) => withoutPhoto(held, index))}
    />
  );
}
