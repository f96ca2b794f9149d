/*
 * Collects a rider's details, three ID card photos and a consent, then sends them as one
 * application. Texts, photos and the tick live in separate states that meet when the form is
 * submitted. There the checks run first, then the photos are collected, then the request goes out
 * through `makeSure`. A reply of 200 leads on to the review; otherwise the rider stays on the page
 * with the form as it was.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { applyStates } from '@/api/common/applications';
import { idNumberInput } from '@/core/input/idNumber';
import { nameInput, phoneInput } from '@/core/input/inputRules';
import { useForm } from '@/core/input/useForm';
import { useSubmit } from '@/core/input/useSubmit';
import { hairline, scaleSize, SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { accents, colors } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { useLeadToReview } from '@/core/navigation/useLeadToReview';
import { HttpClient } from '@/core/net/HttpClient';
import { makeSure } from '@/core/net/makeSure';
import { WideButton } from '@/widgets/kit/buttons/WideButton';
import { RequiredSectionTitle } from '@/widgets/kit/forms/RequiredSectionTitle';
import { TitledInputRow } from '@/widgets/kit/forms/TitledInputRow';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';
import { ImageUploadBox } from '@/widgets/kit/pictures/ImageUploadBox';
import { idCardSamples } from '../documents/idCard';
import { usePhotos } from '../documents/usePhotos';
import { Agreements } from './Agreements';
import { riderFailure } from './applicationRules';

const color = accents.errand.main;

/**
 * Each name is at once the key of the held photo, of the sample shown while none is held, and of
 * the field in the request. `as const` keeps the names literal, so that `held[name]` and
 * `pick(name)` type-check.
 */
const boxes = [
  ['positivePictureCode', '请上传身份证正面'],
  ['negativePictureCode', '请上传身份证反面'],
  ['holdPictureCode', '请上传手持身份证照'],
] as const;

/** A rider's application, new or to be corrected. */
export default function ApplyErrandPage({ params: { data } }: ScreenProps<'ApplyErrandPage'>) {
  const leadToReview = useLeadToReview('申请使用跑腿');
  // A new application has no `data`, so its fields start as empty strings, which the checks can
  // measure and reject.
  const { form: texts, field } = useForm({
    riderName: data?.riderName ?? '',
    contactPhone: data?.contactPhone ?? '',
    identityNumber: data?.identityNumber ?? '',
  });
  // The record gives its pictures under names ending in Url, but they are sent under names ending
  // in Code. This mapping joins the two, so photos of an earlier application count as held without
  // a new pick.
  const { held, pick, collect } = usePhotos({
    positivePictureCode: data?.positivePictureUrl,
    negativePictureCode: data?.negativePictureUrl,
    holdPictureCode: data?.holdPictureUrl,
  });
  // Starts unticked for a correction too, so the rider agrees anew with each visit to the page.
  const [agreed, setAgreed] = useState(false);

  const [jumpToSubmit, busy] = useSubmit(async () => {
    // Checks what is held before anything is collected, so an incomplete form ends in a toast and
    // costs no work on photos. The samples in the boxes are not part of `held` and cannot pass for
    // photos.
    const failure = riderFailure({ ...texts, ...held, agreed });
    if (failure) return ToastComponent.show(failure);
    // An earlier application keeps its id; a new one sends an empty string.
    const application = { ...texts, ...(await collect()), id: data?.id ?? '' };
    const reply = await makeSure({
      key: 'rider application',
      form: application,
      send: (how) => HttpClient.post('apply/saveOrUpdateRiderApply', application, how),
      // Tells whether the application has arrived by asking the server for it: it counts as done
      // once its state is pending. `Number` lets the state come as text or as a number.
      isDone: async () => {
        const sent = await HttpClient.get('apply/riderApplyInit', {});
        return sent.data && Number(sent.data.applyState) === applyStates.pending;
      },
    });
    if (reply.state !== 200) return;
    leadToReview();
  });

  return (
    <Screen scroll>
      <View style={styles.band}>
        <TitledInputRow
          textInputTitle="骑手姓名"
          placeholder="请输入姓名"
          rule={nameInput}
          maxLength={20}
          {...field('riderName')}
        />
      </View>
      <View style={styles.band}>
        <TitledInputRow
          textInputTitle="手机号码"
          placeholder="请输入本人联系方式"
          keyboardType="numeric"
          rule={phoneInput}
          maxLength={11}
          {...field('contactPhone')}
        />
      </View>
      <View style={styles.band}>
        <TitledInputRow
          textInputTitle="身份证号"
          placeholder="请输入本人身份证号码"
          rule={idNumberInput}
          maxLength={18}
          {...field('identityNumber')}
        />
      </View>
      <View style={[styles.band, styles.apart]}>
        <RequiredSectionTitle textTitle="身份证" />
        <View style={styles.photos}>
          {boxes.map(([name, caption]) => (
            <ImageUploadBox
              key={name}
              img={held[name] || idCardSamples[name]}
              imgStyle={styles.photo}
              clickUpload={() => pick(name)}
            >
              {caption}
            </ImageUploadBox>
          ))}
        </View>
      </View>
      <Agreements
        agreementType={6}
        names={['《Tavi跑腿骑手合作协议》']}
        color={color}
        on={agreed}
        onChange={setAgreed}
      />
      <WideButton style={styles.button} color={color} busy={busy} onPress={jumpToSubmit}>
        提交
      </WideButton>
    </Screen>
  );
}

/**
 * Two photos fit in a row and the third wraps. On a screen 374 wide a photo is (374 - 54) / 2 =
 * 160 wide and 160 / 1.6 = 100 high; the row is 374 - 40 = 334 wide, which leaves 14 between the
 * two.
 */
const photoWidth = (SCREEN_WIDTH - 54) / 2;

const styles = StyleSheet.create({
  band: { alignItems: 'center', marginBottom: hairline, backgroundColor: colors.surface },
  apart: { marginTop: scaleSize(10), paddingBottom: scaleSize(16) },
  photos: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: scaleSize(14),
    width: SCREEN_WIDTH - 40,
  },
  photo: { width: photoWidth, height: photoWidth / 1.6, borderRadius: 6 },
  button: { margin: 20, marginTop: 4 },
});
