/*
 * Takes a new post for a circle: photos, a text and a type. Publishing first checks the form, then
 * sends it through `createOnce`, which can find a post again whose reply was lost. On success the
 * post's details open in place of the form. The photos upload on their own beforehand, so the post
 * carries only their addresses. The form's state lives in the main component, and the row of types
 * only reports a choice to it.
 */
import { useId, useState } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity } from 'react-native';

import type { Id } from '@/api/cloud/posts';
import { firstFailure } from '@/core/input/firstFailure';
import { singleBlanks } from '@/core/input/inputRules';
import { useSubmit } from '@/core/input/useSubmit';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors, space } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { useLeadOn } from '@/core/navigation/useLeadOn';
import { useNav } from '@/core/navigation/useNav';
import { createOnce } from '@/core/net/createOnce';
import { HttpClient } from '@/core/net/HttpClient';
import { FootButton } from '@/widgets/kit/buttons/FootButton';
import { SensitiveContentWarning } from '@/widgets/kit/dialogs/CommonDialog';
import { CountedInput } from '@/widgets/kit/forms/CountedInput';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Retry } from '@/widgets/kit/page/Retry';
import { Screen } from '@/widgets/kit/page/Screen';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { PhotoTiles } from '@/widgets/kit/pictures/PhotoTiles';
import { useUploadQueue } from '@/widgets/kit/pictures/useUploadQueue';
import { Heading } from '../Heading';

export default function PublishCircleLife({ params, back }: ScreenProps<'PublishCircleLife'>) {
  const { push } = useNav();
  const leadOn = useLeadOn();
  // Failed photos stay among the tiles, so the customer can retry or delete them. Until then
  // `photos.failed` holds the post back.
  const photos = useUploadQueue({ keepsFailed: true });
  const [content, setContent] = useState('');
  // Has a value from the start, so publishing doesn't wait for the types to load.
  const [typeId, setTypeId] = useState<Id>(1);
  const [warned, setWarned] = useState(false);
  // Stays the same while this form is mounted, so that a second try is known to `createOnce` as
  // the same form.
  const formId = useId();

  const [publish, publishing] = useSubmit(async () => {
    // Blanks around the text don't count towards the ten characters and aren't sent; the field
    // itself keeps them.
    const newsContent = content.trim();
    // The order decides which message is shown when several apply. With a failed photo and a short
    // text, the customer hears of the photo first.
    const failure = firstFailure([
      [photos.failed, '图片上传失败，请重试或删除'],
      [photos.addresses.length === 0, '请添加动态图片！'],
      [newsContent.length < 10, '请输入10字以上动态内容！'],
      [photos.busy, '数据处理中，请稍后重试！'],
    ]);
    if (failure) return ToastComponent.show(failure);
    const post = {
      lifeCircleId: params.lifeCircleId,
      cloudNewsPictureList: photos.addresses,
      lifeCircleTypeId: typeId,
      newsContent,
    };
    // `load` and `ids` read the customer's own posts, so that a post that was made but got no
    // reply can be recognised when the same form is sent again, instead of being made twice.
    const reply = await createOnce({
      key: formId,
      form: post,
      // `how` comes from `createOnce` and has to go along with the request.
      send: (how) => HttpClient.post('station/addLifeCircleNews', post, how),
      load: (page) => HttpClient.get('station/browseMyLifeCircleNews', page),
      // As text, so that an id compares equal whether it came as a number or as a string.
      ids: (data) => data.browseLifeCircleNewDtoList?.map(({ id }) => String(id)),
    });
    // The server refuses the text with this state. The warning opens over the form, which keeps
    // its text and photos to be mended.
    if (reply.state === 819) setWarned(true);
    // Any other state ends here as well, with the form left as it is for another try.
    if (reply.state !== 200) return;
    ToastComponent.show('发布成功');
    // `found` stands in when the post was met among the customer's own and not answered directly.
    const newsId = reply.data ?? reply.found;
    // The post exists, but without an id there are no details to open.
    if (!newsId) return back();
    // A form that was left before the reply came must not pull the customer to another screen. The
    // message above is shown all the same.
    leadOn(() => {
      push('InformationDetailsPage', {
        newsId: String(newsId),
        entrance: 'life',
        title: '动态详情',
      });
      // Comes after the push, and the details stay in front, so going back from them doesn't lead
      // to the sent form.
      back();
    });
  });

  return (
    <>
      <Screen
        scroll
        background={colors.surface}
        foot={
          <FootButton busy={publishing} onPress={publish}>
            发布
          </FootButton>
        }
      >
        <PhotoTiles {...photos.tiles} columns={4} style={styles.photos} />
        <CountedInput
          placeholder="一起分享你的生活（至少10字以上）"
          text={content}
          maxLength={1024}
          rule={singleBlanks}
          height={scaleSize(150)}
          style={styles.text}
          onChangeText={setContent}
        />
        <Heading>分类</Heading>
        <Types chosen={typeId} choose={setTypeId} />
      </Screen>
      {warned && <SensitiveContentWarning closesAround onClose={() => setWarned(false)} />}
    </>
  );
}

/**
 * Loads the types itself, so a failure puts a retry in this row alone and leaves the photos and
 * the text untouched.
 */
function Types({ chosen, choose }: { chosen: Id; choose: (id: Id) => void }) {
  const types = useLoaded(() => HttpClient.get('station/getLifeCircleType', {}));
  if (types.missed) return <Retry onPress={types.reload} />;
  // With `handled`, a tap on a type counts at once while the keyboard is open, and isn't spent on
  // closing it.
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.types}
    >
      {types.data?.map(({ lifeCircleTypeId: id, typeContent }) => {
        // Ids may be numbers or strings. Compared as text, the initial 1 also matches a '1' from
        // the server.
        const on = String(id) === String(chosen);
        return (
          <TouchableOpacity
            key={id}
            accessibilityRole="radio"
            aria-checked={on}
            style={[styles.type, on && styles.chosen]}
            onPress={() => choose(id)}
          >
            <Text variant="small" color={on ? accents.errand.main : 'soft'}>
              {typeContent}
            </Text>
          </TouchableOpacity>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  photos: { margin: space.edge },
  text: { marginHorizontal: space.edge },
  types: { gap: 8, paddingHorizontal: space.edge, paddingVertical: 4 },
  type: {
    justifyContent: 'center',
    height: scaleSize(28),
    paddingHorizontal: 14,
    borderRadius: scaleSize(14),
    backgroundColor: colors.page,
  },
  chosen: { backgroundColor: '#D5E0FF' },
});
