import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { MenuRow, RowGroup } from '@/widgets/kit/lists/MenuRows';
import { Screen } from '@/widgets/kit/page/Screen';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { CardRow } from './CardRow';

/** What an approved agent handed in. */
export default function ApplicationMaterialsPage() {
  const { open } = useNav();
  const loaded = useLoaded(() => HttpClient.get('apply/areaAgentApplyInfo', {}));
  const applyInfo = loaded.data ?? {};
  const isCompany = Number(applyInfo.applyType) === 1;
  const businessLicense = applyInfo.businessLicenseUrl;
  return (
    <Screen scroll fills={loaded}>
      <RowGroup>
        <MenuRow textTitle="角色" rightText={isCompany ? '企业' : '个人'} />
      </RowGroup>
      <RowGroup>
        <MenuRow textTitle="姓名" rightText={applyInfo.contactUser} />
        <MenuRow textTitle="联系方式" rightText={applyInfo.contactPhone} />
        <MenuRow textTitle="所在地区" rightText={applyInfo.areaName} />
        <MenuRow textTitle="详细地址" rightText={applyInfo.detailAddress} />
      </RowGroup>
      <RowGroup>
        {isCompany && (
          <MenuRow
            textTitle="营业执照"
            rightText="查看"
            click={() => open('SeeImgPage', { title: '营业执照', businessLicense })}
          />
        )}
        <CardRow card={applyInfo} />
        <MenuRow textTitle="有效期结束时间" rightText={applyInfo.endTimeStr} />
      </RowGroup>
    </Screen>
  );
}
