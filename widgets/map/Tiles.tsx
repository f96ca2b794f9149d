import { StyleSheet, View } from 'react-native';

import { settings } from '@/core/settings';
import { Picture } from '@/widgets/kit/pictures/Picture';
import { coverOf, tileSize, type Camera, type Size } from './camera';

type Props = { camera: Camera; size: Size };

export function Tiles({ camera, size }: Props) {
  if (!settings.mapTiles) return null;
  const level = Math.round(camera.zoom);
  // The coarser level shows through while the finer one loads.
  return [level - 1, level].map((each) => (
    <Level key={each} level={each} camera={camera} size={size} />
  ));
}

function Level({ camera, size, level }: Props & { level: number }) {
  const { columns, rows, scale } = coverOf(camera, size, level);
  const transform = [{ translateX: columns.at }, { translateY: rows.at }, { scale }];
  return (
    <View style={[styles.level, { transform }]}>
      <Grid
        level={level}
        left={columns.first}
        top={rows.first}
        across={columns.count}
        down={rows.count}
      />
    </View>
  );
}

type GridProps = { level: number; left: number; top: number; across: number; down: number };

/** Drawn again only when other tiles come into view. */
function Grid({ level, left, top, across, down }: GridProps) {
  return Array.from({ length: across * down }, (_, index) => {
    const [column, row] = [index % across, Math.floor(index / across)];
    const uri = settings.mapTiles
      .replace('{z}', String(level))
      .replace('{x}', String(left + column))
      .replace('{y}', String(top + row));
    const place = { left: column * tileSize, top: row * tileSize };
    return <Picture key={uri} uri={uri} style={[styles.tile, place]} />;
  });
}

const styles = StyleSheet.create({
  // A tile that left under a finger would end the gesture.
  level: { position: 'absolute', transformOrigin: [0, 0, 0], pointerEvents: 'none' },
  // Tiles overlap a little, or seams would show between scaled ones.
  tile: { position: 'absolute', width: tileSize + 0.5, height: tileSize + 0.5 },
});
