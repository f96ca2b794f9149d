/*
 * Collects an enrolment in one form for both kinds of partner and posts it to the path for the
 * chosen kind. The route's `source` decides which fields are shown, which rules are checked and
 * which body `enrol` builds. On submit the form is checked first, then `handIn` receives `enrol`
 * as a callback, and a reply of 200 leads on to the audit page. A failed check or another reply
 * leaves the form as it was filled in.
 */
import { useState } from 'react';
import { Keyboard, Pressable, StyleSheet } from 'react-native';

import { applyProgresses } from '@/api/enterprise/agents';
import { digitsInput } from '@/core/input/inputRules';
import { useForm } from '@/core/input/useForm';
import { useSubmit } from '@/core/input/useSubmit';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents } from '@/core/look/theme';
import { openAgreement } from '@/core/navigation/openAgreement';
import type { ScreenProps } from '@/core/navigation/screen';
import { useLeadOn } from '@/core/navigation/useLeadOn';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import type { Quietly } from '@/core/net/makeSure';
import { Consent } from '@/widgets/kit/forms/Consent';
import { OptionButtons } from '@/widgets/kit/forms/OptionButtons';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { RegionPickerDialog } from '@/widgets/kit/pickers/region/RegionPickerDialog';
import { noRegion, regionToServer } from '@/widgets/kit/pickers/region/regions';
import type { Partner } from '../recruitment/progress';
import { ContactRows, FormPage, LongText } from './formParts';
import { handIn } from './handIn';
import { Labeled, LabeledChoiceRow, LabeledInputRow } from './LabeledInputRow';
import { enrolmentFailure, type EnrolmentForm } from './rules';

/**
 * Holds the fields of both kinds, though `enrol` sends just those that belong to the source.
 * `experienced` starts as true, so 有经验 is already chosen when the page opens.
 */
const emptyForm: EnrolmentForm = {
  experienced: true,
  contactUser: '',
  contactPhone: '',
  teamSize: '',
  region: noRegion,
  personalProfile: '',
  offerProposal: '',
  agreed: false,
};

/**
 * `how` comes from `handIn` and goes to the request unchanged, whichever of the two paths is
 * taken.
 */
function enrol(source: Partner, form: EnrolmentForm, how: Quietly) {
  // The part both kinds send. The yes or no answer travels as 1 or 0, and a remark made of blanks
  // alone is trimmed to nothing.
  const enrolment = {
    contactUser: form.contactUser,
    contactPhone: form.contactPhone,
    haveExperience: form.experienced ? 1 : 0,
    offerProposal: form.offerProposal.trim(),
  } as const;
  // A broker's body has a profile but neither a team size nor a region.
  if (source === 'logistics') {
    const personalProfile = form.personalProfile.trim();
    return HttpClient.post('apply/logisticsBrokerEnroll', { ...enrolment, personalProfile }, how);
  }
  // Names are left behind and just the ids are sent: for 朝阳区 in 北京市 the province is 110000 and the
  // area 110105. There is no street at this step.
  const { provinceId, cityId, areaId } = regionToServer(form.region);
  const areaAgentEnrollAddressVo = { provinceId, cityId, areaId };
  // `teamSize` stays text and is not turned into a number, so a typed 0 goes out as '0'.
  return HttpClient.post(
    'apply/areaAgentEnroll',
    { ...enrolment, teamSize: form.teamSize, areaAgentEnrollAddressVo },
    how,
  );
}

/** The first step to becoming a county's agent or a logistics broker. */
export default function ApplyAreaAgentPage({ params }: ScreenProps<'ApplyAreaAgentPage'>) {
  const { open } = useNav();
  const leadOn = useLeadOn();
  // A route that names no source is treated as a broker's enrolment.
  const source = params.source ?? 'logistics';
  const isAgent = source === 'areaAgent';
  const color = accents[isAgent ? 'agent' : 'broker'].main;
  const { form, change } = useForm(emptyForm);

  const [choosingRegion, setChoosingRegion] = useState(false);

  const [submit, busy] = useSubmit(async () => {
    // The check runs before any request. Its message is shown as a toast and ends the submit, so
    // problems come up one at a time.
    const failure = enrolmentFailure(source, form);
    if (failure) return ToastComponent.show(failure);
    const { firstPending } = applyProgresses;
    // `handIn` gets the progress this step should reach and the form as it stood at the press, and
    // runs the request through the callback. This lets an enrolment whose reply was lost be
    // recognised on the next press instead of being sent a second time, as the tests show.
    const reply = await handIn(source, firstPending, form, (how) => enrol(source, form, how));
    // The page stays open with its fields, so the user can change them and submit again.
    if (reply.state !== 200) return;
    ToastComponent.show(reply.message);
    leadOn(() =>
      open('AuditingPage', {
        title: isAgent ? '成为区县代理' : '物流经纪人报名',
        status: '审核中',
      }),
    );
  });

  return (
    <>
      <FormPage source={source} busy={busy} onSubmit={submit}>
        <Labeled title="是否有代理经验">
          <OptionButtons
            options={['有经验', '无经验']}
            chosen={form.experienced ? 0 : 1}
            color={color}
            choose={(index) => change({ experienced: index === 0 })}
          />
        </Labeled>
        <ContactRows contact={form} longestName={20} onChange={change} />
        {isAgent ? (
          <>
            <LabeledInputRow
              textInputTitle="团队人数"
              placeholder="请输入您目前的团队人数"
              text={form.teamSize}
              rule={digitsInput}
              maxLength={9}
              keyboardType="number-pad"
              unit=" 人"
              onChangeText={(teamSize) => change({ teamSize })}
            />
            <LabeledChoiceRow
              textInputTitle="您想要加入地区"
              placeholder="请选择想要加入的地区"
              text={form.region.site}
              onPress={() => {
                // A text field above may still have the keyboard open, and it would share the
                // screen with the dialog.
                Keyboard.dismiss();
                setChoosingRegion(true);
              }}
            />
          </>
        ) : (
          <LongText
            title="个人简介"
            placeholder="请输入..."
            text={form.personalProfile}
            maxLength={300}
            onChangeText={(personalProfile) => change({ personalProfile })}
          />
        )}
        <LongText
          optional
          title="留下您对Tavimo平台的建议或意见，帮助我们做的更好!"
          placeholder="请输入您的备注信息"
          text={form.offerProposal}
          maxLength={300}
          onChangeText={(offerProposal) => change({ offerProposal })}
        />
        <Consent
          on={form.agreed}
          label="已阅读并同意"
          tint={color}
          style={styles.consent}
          onChange={(agreed) => change({ agreed })}
        >
          <Text variant="tiny">已阅读并同意</Text>
          <Agreement index={0} color={color} title="《Tavimo平台协议》" />
          <Text variant="tiny">和</Text>
          <Agreement index={1} color={color} title="《Tavimo平台隐私协议》" />
        </Consent>
      </FormPage>
      {choosingRegion && (
        <RegionPickerDialog
          endsAtArea
          data={form.region}
          accent={accents.customer.main}
          ClickExit={() => setChoosingRegion(false)}
          callBack={(region) => {
            // A choice replaces the whole region and unmounts the dialog. Leaving through
            // `ClickExit` unmounts it too but keeps the former region.
            change({ region });
            setChoosingRegion(false);
          }}
        />
      )}
    </>
  );
}

/**
 * One link within the consent line. `index` tells `openAgreement` which text to open: 0 for the
 * platform agreement, 1 for the privacy agreement.
 */
function Agreement({ index, title, color }: { index: number; title: string; color: string }) {
  const nav = useNav();
  return (
    <Pressable role="link" onPress={() => openAgreement(nav, 0, index)}>
      <Text variant="tiny" color={color}>
        {title}
      </Text>
    </Pressable>
  );
}

/**
 * The consent line is made of several separate texts, so it has to wrap where the screen is too
 * narrow for both titles.
 */
const styles = StyleSheet.create({
  consent: { flexWrap: 'wrap', marginTop: scaleSize(8), paddingVertical: scaleSize(8) },
});
