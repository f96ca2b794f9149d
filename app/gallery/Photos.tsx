/*
 * Shows picture tiles, upload tiles and text inputs on one page. The first tiles keep their
 * pictures in local state, while the second set takes all its props from the upload queue, whose
 * addresses also feed the hook for stored pictures.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { noBlanksAlone } from '@/core/input/inputRules';
import { Text } from '@/core/look/Text';
import { accents, colors, space } from '@/core/look/theme';
import { GradientButton } from '@/widgets/kit/buttons/GradientButton';
import { CountedInput } from '@/widgets/kit/forms/CountedInput';
import { SearchField } from '@/widgets/kit/forms/SearchField';
import { TextSheet } from '@/widgets/kit/overlays/TextSheet';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { withLastKept, withoutPhoto } from '@/widgets/kit/pictures/photoList';
import { PhotoTiles } from '@/widgets/kit/pictures/PhotoTiles';
import { pickPictures } from '@/widgets/kit/pictures/pickPictures';
import { useStoredPictures } from '@/widgets/kit/pictures/useStoredPictures';
import { useUploadQueue } from '@/widgets/kit/pictures/useUploadQueue';

export default function Photos() {
  const [photos, setPhotos] = useState<string[]>([]);
  // The queue supplies everything its tiles need, so the page holds no list of its own for them.
  const queue = useUploadQueue({ keepsFailed: true });
  const stored = useStoredPictures(queue.addresses);
  // Shared by the counted input and the remark sheet, so text typed in one appears in the other.
  // Both allow 30 characters, and the two limits should change together.
  const [text, setText] = useState('');
  const [keyword, setKeyword] = useState('');
  // Gets an entry for each search, repeats included, while the keyword only mirrors the field.
  const [searches, setSearches] = useState<string[]>([]);
  const [writing, setWriting] = useState(false);
  const add = async () => {
    // The picker gets no limit; the number is cut down in the next step.
    const picked = await pickPictures({ count: Infinity });
    // The functional update works on the list as it is once the picker has closed, not as it was
    // on opening. The 4 must match the most given to the tiles.
    setPhotos((held) => withLastKept(held, picked, 4));
  };
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
      <PhotoTiles
        pictures={photos}
        most={4}
        addTile="first"
        color={accents.freight.main}
        onAdd={add}
        onDelete={(index) => setPhotos(withoutPhoto(photos, index))}
      />
      <PhotoTiles {...queue.tiles} />
      <Text>
        已上传{queue.addresses.length}张{stored.missing && '，正在取回'}
      </Text>
      <CountedInput
        returnEnds
        text={text}
        maxLength={30}
        rule={noBlanksAlone}
        placeholder="请输入..."
        onChangeText={setText}
      />
      <SearchField
        text={keyword}
        placeholder="搜索"
        onChangeText={setKeyword}
        onSearch={(words) => setSearches([...searches, words])}
      />
      <Text>搜索过：{searches.join('、')}</Text>
      <GradientButton click={() => setWriting(true)}>备注订单</GradientButton>
      {writing && (
        <TextSheet
          title="备注订单"
          placeholder="备注订单"
          emptyMessage="请输入备注内容"
          maxLength={30}
          text={text}
          onChangeText={setText}
          onDone={(remark) => {
            // Finishing only hides the sheet. The text stays in state, so the sheet opens with the
            // same remark next time.
            ToastComponent.show(remark);
            setWriting(false);
          }}
          onClose={() => setWriting(false)}
        />
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: space.edge, padding: space.edge, backgroundColor: colors.surface },
});
