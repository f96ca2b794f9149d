/*
 * Opens a listing by collecting who offers the house, their contact details and certificate
 * pictures. With a houseId the stored house is fetched before the form mounts; without one a blank
 * form mounts at once. The foot button checks the form, swaps the pictures for their stored data
 * and pushes the second step with the result as addHouse1. The sent ref made here travels on in
 * the route params, so a later step can set it and the leave callback here can read it.
 */
import { useRef } from 'react';

import type { HouseRecord } from '@/api/renting/houses';
import { sendEvent } from '@/core/events';
import { phoneInput, plainNameInput } from '@/core/input/inputRules';
import { useForm } from '@/core/input/useForm';
import { useSubmit } from '@/core/input/useSubmit';
import { accents } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { useLeave } from '@/core/navigation/useLeave';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { FootButton } from '@/widgets/kit/buttons/FootButton';
import { ClearableInputRow } from '@/widgets/kit/forms/ClearableInputRow';
import { TitledPickerRow } from '@/widgets/kit/forms/TitledPickerRow';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { hasPicture, useStoredPictures } from '@/widgets/kit/pictures/useStoredPictures';
import { OptionButtons } from '../house/OptionButtons';
import { FormBlock, formPage, TitledRow } from './FormParts';
import { hasIdCard, isAgent, managerFailure, managerToEdit } from './managerRules';
import type { WizardParams } from './records';

type Props = Pick<WizardParams, 'houseId' | 'firstStep' | 'sent'>;

/** The first step of a listing: who lists the house, with the certificates. */
export default function AddHousingResourcePage({
  params: { houseId },
  routeKey,
}: ScreenProps<'AddHousingResourcePage'>) {
  // A ref rather than state, because the object itself is handed on: when the last step sets
  // current, this page sees it without a render.
  const sent = useRef(false);
  // The ref is read inside the callback, when it runs. A value taken during render could still be
  // the initial false.
  useLeave(() => {
    if (sent.current) sendEvent('listingInDoubt');
  });
  return houseId ? (
    <StoredManager houseId={houseId} firstStep={routeKey} sent={sent} />
  ) : (
    <ManagerForm houseId="" firstStep={routeKey} sent={sent} />
  );
}

function StoredManager(props: Props) {
  const { houseId } = props;
  // The form's starting values are built from houseInfo when ManagerForm mounts, so the form has
  // to wait for the data. Until then the screen is given the load itself.
  const house = useLoaded(() => HttpClient.get('houseLandlord/getHouseBaseInfoById', { houseId }));
  if (!house.data) return <Screen loaded={house} />;
  return <ManagerForm {...props} houseInfo={house.data} />;
}

const uploaded = (done: boolean) => (done ? '已上传' : '请上传');
const name = { maxLength: 20, rule: plainNameInput };
/**
 * The const assertion keeps 'numeric' a literal type; as a plain string it would not fit a union
 * of keyboard types.
 */
const phone = {
  textInputTitle: '联系方式',
  keyboardType: 'numeric',
  maxLength: 11,
  rule: phoneInput,
} as const;

/**
 * houseInfo is undefined for a new listing, so managerToEdit has to accept undefined as well as a
 * stored record.
 */
function ManagerForm({ houseId, firstStep, sent, houseInfo }: Props & { houseInfo?: HouseRecord }) {
  const { open, push } = useNav();
  const {
    form: step,
    change,
    field: text,
  } = useForm(() => managerToEdit(houseInfo?.houseManageInfoDto));

  const { frontIdcard, backIdcard, ownershipProve, delegationPicture } = step;
  // Derived from the form on each render, so a change of manageType shows or hides the agent block
  // and also decides whether the delegation picture is tracked below.
  const agent = isAgent(step);
  // Undefined takes the place of a delegation picture left over from an earlier choice of agent,
  // so that a landlord isn't held up by it.
  const stored = useStoredPictures([
    frontIdcard,
    backIdcard,
    ownershipProve,
    agent ? delegationPicture : undefined,
  ]);

  const [next] = useSubmit(() => {
    const failure = managerFailure(step);
    if (failure) return ToastComponent.show(failure);
    // The next step needs the stored data of the pictures. While some is missing, a press starts
    // another try and stays on this page; the user has to press again.
    if (stored.missing) {
      stored.retry();
      return ToastComponent.show('数据处理中，请稍后重试！');
    }
    // The picture fields follow the spread so that they replace the form's own values. As this is
    // a new object, the form itself stays unchanged for a user who comes back.
    const addHouse1 = {
      ...step,
      frontIdcard: stored.dataOf(frontIdcard),
      backIdcard: stored.dataOf(backIdcard),
      ownershipProve: stored.dataOf(ownershipProve),
      delegationPicture: stored.dataOf(delegationPicture),
    };
    push('AddHousingResourcePage2', { houseId, addHouse1, houseInfo, firstStep, sent });
  });

  // The field name is a computed key, so one callback serves both the ownership and the delegation
  // page. The identity card page gets change itself, because it deals with two fields.
  const refresh = (picture: string, field: 'ownershipProve' | 'delegationPicture') =>
    change({ [field]: picture });

  return (
    <Screen
      scroll
      style={formPage}
      foot={
        <FootButton color={accents.renting.main} onPress={next}>
          下一步
        </FootButton>
      }
    >
      <FormBlock>
        <TitledRow title="您的身份">
          <OptionButtons
            options={['房东', '代理人']}
            chosen={step.manageType}
            choose={(manageType) => change({ manageType })}
          />
        </TitledRow>
        <ClearableInputRow
          {...name}
          {...text('landlordName')}
          textInputTitle="房主姓名"
          placeholder="请输入房主姓名"
        />
        <TitledPickerRow
          textTitle="身份证照"
          rightText={uploaded(hasIdCard(step))}
          onClick={() =>
            open('UploadIdentityCardPage', { imgUrl: { frontIdcard, backIdcard }, refresh: change })
          }
        />
        <TitledPickerRow
          textTitle="所有权证"
          rightText={uploaded(hasPicture(ownershipProve))}
          onClick={() => open('UploadTitledeedPage', { imgUrl: ownershipProve, refresh })}
        />
        <ClearableInputRow {...phone} {...text('landlordPhone')} placeholder="请输入房东联系方式" />
      </FormBlock>
      {agent && (
        <FormBlock>
          <ClearableInputRow
            {...name}
            {...text('agentName')}
            textInputTitle="代  理  人"
            placeholder="请输入代理人姓名"
          />
          <ClearableInputRow
            {...phone}
            {...text('agentPhone')}
            placeholder="请输入代理人联系方式"
          />
          <TitledPickerRow
            textTitle="委  托  书"
            rightText={uploaded(hasPicture(delegationPicture))}
            onClick={() => open('UploadAttorneyPowerPage', { imgUrl: delegationPicture, refresh })}
          />
        </FormBlock>
      )}
    </Screen>
  );
}
