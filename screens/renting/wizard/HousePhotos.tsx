import { useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';

import { Text } from '@/core/look/Text';
import { accents, colors, space } from '@/core/look/theme';
import { withoutPhoto } from '@/widgets/kit/pictures/photoList';
import { PhotoTiles } from '@/widgets/kit/pictures/PhotoTiles';
import { pickPictures } from '@/widgets/kit/pictures/pickPictures';
import { withCover, withPicked } from './placeRules';

type Photos = readonly string[];
type Props = { photos: Photos; change: (edit: (photos: Photos) => Photos) => void };

/** Up to four photos; a tap on one offers to make it the cover. */
export function HousePhotos({ photos, change }: Props) {
  const [selected, setSelected] = useState(0);
  const add = async () => {
    const picked = await pickPictures({ count: Infinity });
    change((held) => withPicked(held, picked));
  };
  const makeCover = () => {
    change((held) => withCover(held, selected));
    setSelected(0);
  };
  return (
    <PhotoTiles
      pictures={photos}
      // The add tile stays: one more replaces the last.
      most={Infinity}
      columns={4}
      addText="最多上传4张"
      color={accents.renting.main}
      style={styles.tiles}
      onAdd={add}
      onPress={setSelected}
      onDelete={(index) => change((held) => withoutPhoto(held, index))}
      over={(index) =>
        index === 0 ? (
          <Text variant="tiny" color="white" style={styles.badge}>
            主图
          </Text>
        ) : (
          index === selected && (
            <TouchableOpacity
              accessibilityRole="button"
              style={styles.makeCover}
              onPress={makeCover}
            >
              <Text variant="note" color="white" center>
                设为主图
              </Text>
            </TouchableOpacity>
          )
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  tiles: { paddingVertical: space.edge },
  badge: {
    position: 'absolute',
    paddingHorizontal: 5,
    paddingVertical: 2,
    borderBottomRightRadius: 4,
    backgroundColor: accents.renting.main,
  },
  makeCover: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingVertical: 5,
    backgroundColor: colors.backdrop,
  },
});
