/*
 * Walks a person down from province to town, one list at a time, with the steps taken so far shown
 * above the list. Two states carry it: the choice up to now, and the list on show with its level.
 * A tap on a row or step first asks for the list it needs and changes both states only once that
 * has arrived, so a failed request leaves the dialog as it was. The choice goes to the caller at
 * the town, or at the area where there are no towns or none are wanted.
 */
import { Fragment, useEffect, useState } from 'react';
import { ActivityIndicator, FlatList, StyleSheet, TouchableOpacity, View } from 'react-native';

import { useNewest } from '@/core/hooks/useNewest';
import { useNotedChange } from '@/core/input/taps';
import { IconFont } from '@/core/look/IconFont';
import { SCREEN_WIDTH, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors, type } from '@/core/look/theme';
import { BottomSheet } from '@/widgets/kit/overlays/BottomSheet';
import {
  clearedFrom,
  codeAt,
  nextLevel,
  noRegion,
  openingLevel,
  steps,
  withRegion,
  type Level,
  type Region,
  type RegionSelection,
} from './regions';
import { useRegionList } from './useRegionList';

type Props = {
  /** The saved choice, from which it goes on. */
  data?: RegionSelection;
  /**
   * Left out, it reads 选择所在地区; given as an empty text, it reads 选择收货所在地区.
   */
  title?: string;
  /** Any number but 0 asks for the sender's place, whatever the title. */
  isReceiveOrSend?: number;
  accent?: string;
  /** False: the province, city and area that were chosen stay. */
  isClick?: boolean;
  /** The choice ends at the area, without a town. */
  endsAtArea?: boolean;
  /**
   * Called when the sheet is closed and when the first list can't be had. A finished choice calls
   * `callBack` alone, so the caller has to take the dialog away there as well.
   */
  ClickExit: () => void;
  callBack: (choice: RegionSelection) => void;
};

/** Lets a person choose province, city, area and town: `{open && <RegionPickerDialog … />}`. */
export function RegionPickerDialog({
  data = noRegion,
  title = '选择所在地区',
  isReceiveOrSend = 0,
  accent = accents.errand.main,
  isClick = true,
  endsAtArea = false,
  ClickExit,
  callBack,
}: Props) {
  // Taken from `data` at mounting only; a new saved choice needs a new dialog.
  const [choice, setChoice] = useState(data);
  // Level and regions change together, because a tapped row is recorded at the level of its list.
  const [list, setList] = useState<List>({ level: 'province', regions: [] });
  const { ask, loading } = useRegionList();
  useNotedChange(list);

  const open = useNewest(async () => {
    const level = openingLevel(data, endsAtArea);
    const regions = await ask(level, data);
    if (!regions) return ClickExit();
    if (level !== 'town' || regions.length) return setList({ level, regions, marked: data });
    // The saved choice lies in an area without towns: rather than an empty list, the areas are
    // shown with the saved one marked.
    const areas = await ask('area', data);
    if (!areas) return ClickExit();
    setChoice({ ...data, isTown: false });
    setList({ level: 'area', regions: areas, marked: data });
  });
  // Runs again whenever `open` gets a new identity, which would ask for the first list again and
  // throw the person back to it.
  useEffect(() => void open(), [open]);

  const choose = async (region: Region) => {
    const chosen = withRegion(choice, list.level, region);
    // Nothing lies below a town, so no request is needed.
    if (list.level === 'town') {
      setChoice(chosen);
      return callBack(chosen);
    }
    const level = nextLevel(chosen);
    const regions = await ask(level, chosen);
    if (!regions) return;
    // 湾仔区, for example, comes back with an empty list of towns: the area completes the choice. An
    // empty list differs from no list at all, which has ended the tap above.
    if (level === 'town' && (endsAtArea || !regions.length)) {
      const whole = { ...chosen, isTown: false };
      setChoice(whole);
      return callBack(whole);
    }
    // No `marked` here: nothing has been chosen in the new list yet.
    setChoice(chosen);
    setList({ level, regions });
  };

  const stepBack = async (step: Level) => {
    // A municipality such as 上海市 fills the city and leaves the province empty; it was picked among
    // the provinces, so stepping back must list those.
    const level = step === 'city' && !choice.province ? 'province' : step;
    const regions = await ask(level, choice);
    if (!regions) return;
    setChoice(clearedFrom(choice, level));
    // `choice` is still the one from before the clearing, so the row chosen last time stays marked
    // although its step is empty again.
    setList({ level, regions, marked: choice });
  };

  return (
    <BottomSheet
      title={isReceiveOrSend ? '选择发货所在地区' : title || '选择收货所在地区'}
      onClose={ClickExit}
    >
      <View style={styles.steps}>
        {steps(choice, endsAtArea).map(({ level, text, isChosen }, index) => (
          <Fragment key={level}>
            {index > 0 && <View style={[styles.line, { backgroundColor: accent }]} />}
            <TouchableOpacity
              disabled={!isChosen || (!isClick && level !== 'town')}
              hitSlop={8}
              style={styles.step}
              onPress={() => stepBack(level)}
            >
              <View
                style={[
                  styles.circle,
                  { borderColor: accent },
                  isChosen && { backgroundColor: accent },
                ]}
              />
              <Text style={[styles.name, !isChosen && { color: accent }]}>{text}</Text>
            </TouchableOpacity>
          </Fragment>
        ))}
      </View>
      <RegionList key={list.regions[0]?.code} {...list} accent={accent} onChoose={choose} />
      {loading && <ActivityIndicator size="small" color="#444" style={styles.spinner} />}
    </BottomSheet>
  );
}

type List = {
  level: Level;
  regions: Region[];
  /** The choice that was made here before. */
  marked?: RegionSelection;
};

type ListProps = List & { accent: string; onChoose: (region: Region) => void };

/**
 * `initialScrollIndex` counts only when the list mounts, which is why the dialog keys this
 * component by its first region's code: a new list then starts at its own place.
 */
function RegionList({ level, regions, marked, accent, onChoose }: ListProps) {
  const held = marked && codeAt(marked, level);
  // -1 when nothing is marked. Up to index 4 the list starts at the top; beyond that, two rows
  // above the marked one, so index 7 starts at row 5.
  const start = regions.findIndex(({ code }) => code === held);
  return (
    <FlatList
      data={regions}
      keyExtractor={({ code }) => code}
      initialScrollIndex={start > 4 ? start - 2 : undefined}
      initialNumToRender={regions.length}
      getItemLayout={(_, index) => ({ index, length: rowHeight, offset: rowHeight * index })}
      style={styles.list}
      renderItem={({ item }) => (
        <TouchableOpacity
          accessibilityRole="button"
          aria-selected={item.code === held}
          style={styles.row}
          onPress={() => onChoose(item)}
        >
          <Text style={[styles.name, item.code === held && { color: accent }]}>{item.name}</Text>
          {item.code === held && <IconFont name="zhengque" size={12} color={accent} />}
        </TouchableOpacity>
      )}
    />
  );
}

/**
 * `getItemLayout` reckons with this height, so the rows must really have it, or the list would
 * start at the wrong place.
 */
const rowHeight = scaleSize(36);

/**
 * The line is 1 wide and the circle 8, so a left margin of (8 − 1) / 2 = 3.5 centres it under the
 * circle.
 */
const styles = StyleSheet.create({
  steps: {
    marginHorizontal: 18,
    paddingTop: scaleSize(4),
    paddingBottom: scaleSize(14),
    borderBottomWidth: 1,
    borderColor: colors.page,
  },
  step: { flexDirection: 'row', alignItems: 'center' },
  circle: { width: 8, height: 8, marginRight: 20, borderWidth: 1, borderRadius: 4 },
  line: { width: 1, height: 26, marginLeft: 3.5, marginVertical: -4 },
  name: { fontSize: type.body, color: colors.text },
  list: {
    alignSelf: 'center',
    width: SCREEN_WIDTH - 92,
    height: (SCREEN_WIDTH * 276) / 375,
    marginVertical: scaleSize(8),
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: rowHeight,
  },
  spinner: { position: 'absolute', alignSelf: 'center', bottom: SCREEN_WIDTH * 0.35 },
});
