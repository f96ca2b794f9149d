/*
 * Holds the form for a new post and sends it. Photos, text, topics, goods, mentions and place each
 * keep their own state, and the pickers write back through callbacks passed along with the
 * navigation. Publishing checks the form, gathers these states into one request and sends it
 * through createOnce, so that a repeated press after a lost reply does not make a second post.
 * Success replaces the form with the details of the new post; any other reply leaves the form
 * filled in.
 */
import { useId, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { clip } from '@/core/format/clip';
import { firstFailure } from '@/core/input/firstFailure';
import { singleBlanks } from '@/core/input/inputRules';
import { withinUnits } from '@/core/input/typedText';
import { useSubmit } from '@/core/input/useSubmit';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space, type } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { useNav } from '@/core/navigation/useNav';
import { createOnce } from '@/core/net/createOnce';
import { HttpClient } from '@/core/net/HttpClient';
import { readLogin } from '@/core/net/login';
import { readLocation } from '@/core/storage/locationRecords';
import { GradientButton } from '@/widgets/kit/buttons/GradientButton';
import { SensitiveContentWarning } from '@/widgets/kit/dialogs/CommonDialog';
import { TextField } from '@/widgets/kit/forms/TextField';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';
import { ScreenBar } from '@/widgets/kit/page/ScreenBar';
import { PhotoTiles } from '@/widgets/kit/pictures/PhotoTiles';
import { useUploadQueue } from '@/widgets/kit/pictures/useUploadQueue';
import { goodsOfPost, productIdsOf } from '../shelf/shelving';
import { useChoice } from '../useChoice';
import { Chip, MentionedFaces, TopicChips } from './postChips';
import { PostGoodsSection } from './PostGoodsSection';
import { topicIdsOf, topicsOfPost } from './topicChoice';
import { useMentions } from './useMentions';

/** In 16-bit units, as the server counts. */
const longest = 1024;
/**
 * Given as both ends of the button's gradient, which makes it one flat colour.
 */
const red = '#F83D34';

export default function PublishContent({ params, back }: ScreenProps<'PublishContent'>) {
  const { push } = useNav();
  // Failed photos stay among the tiles, where they can be retried or deleted; until then the check
  // on photos.failed holds the post back.
  const photos = useUploadQueue({ keepsFailed: true });
  // Kept as typed, outer blanks included. Trimming happens on publishing, so the counter can show
  // more characters than are sent.
  const [content, setContent] = useState('');
  // Both parts stay empty until an address is picked, and are then sent as empty strings.
  const [place, setPlace] = useState({ currentAddress: '', simpleAddress: '' });
  // Topics handed over by the opening screen start out chosen.
  const topics = useChoice(topicsOfPost, params.checkTopicArr);
  const goods = useChoice(goodsOfPost);
  const mentions = useMentions();
  const [refused, setRefused] = useState(false);
  // Stays the same across renders, so each try from this form reaches createOnce under the same
  // key.
  const formId = useId();

  // The picker starts from the current topics and returns the whole new list, which therefore
  // replaces the old one and is not added to it.
  const chooseTopic = () =>
    push('SelectAdtopicPage', {
      checkTopicArr: topics.chosen,
      checkArrIds: topicIdsOf(topics.chosen),
      returnArr: (_ids, chosen) => topics.setChosen(chosen),
    });
  // The address page opens around the stored position; without one there is a hint and no
  // navigation.
  const choosePlace = async () => {
    const { latitude, longitude } = (await readLocation('adcode')) ?? {};
    if (!latitude || !longitude) return ToastComponent.show('请先返回首页选择你当前的位置哦～');
    push('ChoiceAddress', {
      latitude,
      longitude,
      // Set together, so the full address and the short one come from the same pick.
      returnAddr: (currentAddress, simpleAddress) => setPlace({ currentAddress, simpleAddress }),
    });
  };
  const [publish, publishing] = useSubmit(async () => {
    const newsContent = content.trim();
    // The first row that holds is the one told, so the order matters: an empty form hears about
    // the photos, not the text. The length is taken after trimming, so nine characters between
    // blanks are still too short.
    const failure = firstFailure([
      [photos.tiles.pictures.length === 0, '请添加动态图片！'],
      [newsContent.length < 10, '请输入10字以上动态内容！'],
      [photos.busy, '数据处理中，请稍后重试！'],
      [photos.failed, '图片上传失败，请重试或删除'],
    ]);
    if (failure) return ToastComponent.show(failure);
    // The position is read afresh at this point. The user id is not part of the post; it is needed
    // to look through the author's own posts below.
    const [position, { userId = '' }] = await Promise.all([readLocation('adcode'), readLogin()]);
    // This is also the form given to createOnce. The coordinates are left out and join only in the
    // request, so a change of position between two tries does not make it a different form.
    const post = {
      cloudNewsPictureList: photos.addresses,
      newsContent,
      aiteUserIdList: mentions.mentioned.map(({ userId }) => userId),
      cloudNewsTopicIdList: topicIdsOf(topics.chosen),
      coludStoreNewsProductVoList: productIdsOf(goods.chosen),
      ...place,
    };
    const { latitude = '', longitude = '' } = position ?? {};
    // The key and form identify the attempt, while load and ids let it look for the post among the
    // author's own when an earlier try got no answer.
    const reply = await createOnce({
      key: formId,
      form: post,
      send: (how) =>
        HttpClient.post('cloudStore/releaseNews', { ...post, latitude, longitude }, how),
      load: (page) => HttpClient.get('cloudStore/othersCenter', { ...page, userId }),
      // Made strings so that ids compare alike whether they arrive as numbers or as text.
      ids: (data) => data.cloudStoreNewsInfoDtoList?.map(({ id }) => String(id)),
    });
    // 819 brings up the sensitive content warning. The next line then ends the attempt with the
    // form untouched, so the text can be changed and sent again.
    if (reply.state === 819) setRefused(true);
    if (reply.state !== 200) return;
    ToastComponent.show('发布成功');
    // The id comes from the reply itself or, for a post that had already arrived, from the search
    // for it.
    const newsId = reply.data ?? reply.found;
    // Without an id there are no details to open, yet the post is published, so the form still
    // closes.
    if (!newsId) return back();
    // The details open first and the form is then removed, so going back from them passes the
    // form.
    push('InformationDetailsPage', { newsId: String(newsId), title: '动态详情' });
    back();
  });

  // The counter and the limit both use 16-bit units, so an emoji outside the basic plane counts as
  // two. The place chip shows at most a clipped short address and falls back to its question while
  // that is empty.
  return (
    <Screen
      scroll
      bar={
        <ScreenBar
          back={back}
          right={
            <GradientButton
              click={publish}
              busy={publishing}
              gradientColor1={red}
              gradientColor2={red}
              radius={8}
              formbtnStyle={styles.button}
              fontStyle={styles.buttonLabel}
            >
              投稿
            </GradientButton>
          }
        />
      }
    >
      <View style={styles.form}>
        <PhotoTiles {...photos.tiles} columns={4} />
        <TextField
          multiline
          blurOnSubmit
          returnKeyType="done"
          // The browser ends editing on the key only for a field that listens to it.
          onSubmitEditing={() => {}}
          placeholder="一起分享你的生活（至少10字以上）"
          accessibilityLabel="动态内容"
          text={content}
          rule={singleBlanks}
          onChangeText={(typed) => setContent(withinUnits(content, typed, longest))}
          style={styles.input}
        />
        <View style={styles.chips}>
          <Chip label="#参与话题" onPress={chooseTopic} />
          <Chip
            icon="icon_juli"
            label={clip(place.simpleAddress, 4) || '你在哪里'}
            onPress={() => choosePlace()}
          />
          <Chip label="@提醒谁看" onPress={mentions.choose} />
          <MentionedFaces friends={mentions.mentioned} />
          <Text variant="note" style={styles.counter}>
            {content.length}/{longest}
          </Text>
        </View>
        <TopicChips topics={topics.chosen} onRemove={topics.toggle} />
      </View>
      <PostGoodsSection choice={goods} />
      {mentions.sheet}
      {refused && <SensitiveContentWarning closesAround onClose={() => setRefused(false)} />}
    </Screen>
  );
}

/**
 * The automatic left margin pushes the counter to the right end of its row.
 */
const styles = StyleSheet.create({
  button: { width: scaleSize(56), height: scaleSize(28), borderRadius: 8 },
  buttonLabel: { fontSize: type.label },
  form: { gap: 12, padding: space.edge, backgroundColor: colors.surface },
  input: {
    height: scaleSize(126),
    padding: 0,
    fontSize: type.label,
    lineHeight: scaleSize(21),
    color: colors.text,
    textAlignVertical: 'top',
  },
  chips: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 5 },
  counter: { marginLeft: 'auto' },
});
