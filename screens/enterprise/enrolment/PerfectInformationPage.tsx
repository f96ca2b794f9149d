/*
 * Loads the earlier enrolment, offers a form that starts from it, and sends the materials with
 * their pictures. `Materials` is mounted only once the data is there, so its form can be filled
 * from the first render on. Texts and pictures are kept in two forms, which are brought together
 * for the check and for `handIn`. A reply of 200 leads on to the audit page with the texts for the
 * last pending stage.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';

import { applyProgresses } from '@/api/enterprise/agents';
import { singleBlanks } from '@/core/input/inputRules';
import { useForm } from '@/core/input/useForm';
import { useSubmit } from '@/core/input/useSubmit';
import { accents, colors } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { useLeadOn } from '@/core/navigation/useLeadOn';
import { useNav } from '@/core/navigation/useNav';
import { OptionButtons } from '@/widgets/kit/forms/OptionButtons';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { RegionPickerDialog } from '@/widgets/kit/pickers/region/RegionPickerDialog';
import { regionFromServer } from '@/widgets/kit/pickers/region/regions';
import { auditAt, type Partner } from '../recruitment/progress';
import { ContactRows, FormPage, LongText } from './formParts';
import { handIn } from './handIn';
import { Labeled, LabeledChoiceRow, LabeledInputRow } from './LabeledInputRow';
import { loadEnrolled, sendMaterials, type Enrolled } from './materialsWire';
import { CardField, LicenceField, PortraitField } from './PhotoFields';
import { materialsFailure, type MaterialsForm, type Photos } from './rules';

/** What an agent or a broker hands in once the first review is passed. */
export default function PerfectInformationPage({ params }: ScreenProps<'PerfectInformationPage'>) {
  // Loading, checking and sending all follow this one value; a route without it counts as a
  // broker's.
  const source = params.source ?? 'logistics';
  const enrolled = useLoaded(() => loadEnrolled(source), {});
  if (!enrolled.data) return <Screen loaded={enrolled} background={colors.surface} />;
  return <Materials source={source} enrolled={enrolled.data} />;
}

/**
 * Contact and region come from the enrolment, while address and achievements start blank. `isTown`
 * is off where the enrolment is `townless`, so no street is asked for: in the tests 中西区 with the
 * id 810001 goes through without one.
 */
const formOf = (enrolled: Enrolled): MaterialsForm => ({
  isCompany: true,
  contactUser: enrolled.contactUser ?? '',
  contactPhone: enrolled.contactPhone ?? '',
  region: { ...regionFromServer(enrolled.areaAgentEnrollAddressDto), isTown: !enrolled.townless },
  detailAddress: '',
  historicalAchievements: '',
});

/**
 * No picture is carried over from the enrolment. A licence picked before switching to 个人 stays in
 * this form, and the tests show that it is not sent.
 */
const noPhotos: Photos = {
  userAvatarCode: '',
  businessLicenseCode: '',
  positivePictureCode: '',
  negativePictureCode: '',
  holdPictureCode: '',
};

type MaterialsProps = { source: Partner; enrolled: Enrolled };

function Materials({ source, enrolled }: MaterialsProps) {
  const { open } = useNav();
  const leadOn = useLeadOn();
  const isAgent = source === 'areaAgent';
  const { form, change } = useForm(() => formOf(enrolled));

  // Apart from the texts, so that typing draws no picture again.
  const { form: photos, change: keepPhoto } = useForm(noPhotos);
  const [choosingRegion, setChoosingRegion] = useState(false);
  // Used by the area row for a broker and by the street row for an agent.
  const chooseRegion = () => {
    Keyboard.dismiss();
    setChoosingRegion(true);
  };

  const [submit, busy] = useSubmit(async () => {
    // Texts and pictures are checked together before any request. Which pictures are needed
    // depends on the form too: a company without a licence is stopped with 请上传营业执照!
    const failure = materialsFailure(source, form, photos);
    if (failure) return ToastComponent.show(failure);
    // `handIn` sees texts and pictures as one object, while `sendMaterials` takes them apart and
    // needs the loaded enrolment as well. `how` has to be passed on, since `handIn` uses it to
    // steer the request.
    const reply = await handIn(source, applyProgresses.lastPending, { ...form, ...photos }, (how) =>
      sendMaterials(source, enrolled, form, photos, how),
    );
    // A refusal keeps the texts and the pictures on the page, so the user can simply press submit
    // again.
    if (reply.state !== 200) return;
    ToastComponent.show(reply.message);
    const audit = auditAt(source, applyProgresses.lastPending);
    // `content` has to follow the spread, or the text from `audit` would replace the one with the
    // line break in front. The break moves the text one line down.
    leadOn(() => open('AuditingPage', { ...audit, content: `\n${audit.content}` }));
  });

  // An agent's street row shows the chosen town, or repeats the area where the district has no
  // streets, so that the row is not left blank there.
  const { region } = form;
  // For an agent the area row has no `onPress` and merely shows the enrolled region; the street
  // row opens the dialog. A broker opens it from the area row and has no street row. `isClick`
  // follows the same split. The licence is asked of agents that are companies, the portrait of
  // brokers.
  return (
    <>
      <FormPage source={source} busy={busy} onSubmit={submit}>
        {isAgent ? (
          <Labeled title="角色类型">
            <OptionButtons
              options={['企业', '个人']}
              chosen={form.isCompany ? 0 : 1}
              color={accents.agent.main}
              choose={(index) => change({ isCompany: index === 0 })}
            />
          </Labeled>
        ) : (
          <PortraitField photos={photos} onPick={keepPhoto} />
        )}
        <ContactRows contact={form} onChange={change} />
        <LabeledChoiceRow
          textInputTitle="所在地区"
          placeholder={isAgent ? '请选择实际办公点所在地区' : '请选择您的联系地址'}
          text={region.site}
          onPress={isAgent ? undefined : chooseRegion}
        />
        {isAgent && (
          <LabeledChoiceRow
            textInputTitle="所在街道"
            placeholder="请选择街道"
            text={region.isTown ? region.town : region.area}
            onPress={chooseRegion}
          />
        )}
        <LabeledInputRow
          textInputTitle="详细地址"
          placeholder={isAgent ? '实际办公点详细地址' : '请输入您的联系详细地址'}
          text={form.detailAddress}
          rule={singleBlanks}
          maxLength={100}
          onChangeText={(detailAddress) => change({ detailAddress })}
        />
        <LongText
          title="历史业绩"
          placeholder="请输入..."
          text={form.historicalAchievements}
          maxLength={500}
          onChangeText={(historicalAchievements) => change({ historicalAchievements })}
        />
        {isAgent && form.isCompany && <LicenceField photos={photos} onPick={keepPhoto} />}
        <CardField photos={photos} onPick={keepPhoto} />
      </FormPage>
      {choosingRegion && (
        <RegionPickerDialog
          data={region}
          isClick={!isAgent}
          accent={accents.customer.main}
          ClickExit={() => setChoosingRegion(false)}
          callBack={(chosen) => {
            // The region is replaced as a whole, so no id or name of the former choice is left
            // beside the new ones.
            change({ region: chosen });
            setChoosingRegion(false);
          }}
        />
      )}
    </>
  );
}
