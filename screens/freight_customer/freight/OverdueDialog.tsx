/*
 * Tells a customer that the company's monthly bill is unpaid, offering payment to the company's
 * own account and only advice to its staff.
 */
import type { IssuedFreight } from '@/api/delivery/deliveryIssuing';
import { accents } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { callPhone } from '@/platform/callPhone';
import { CommonDialog } from '@/widgets/kit/dialogs/CommonDialog';

type Props = IssuedFreight & {
  /** The company's own account; its staff can only be told. */
  paysBills: boolean;
  onClose: () => void;
};

export function OverdueDialog({ settlementDay, brokerContactPhone, paysBills, onClose }: Props) {
  const { open } = useNav();
  // Falsy for staff and for a company without a broker's number; the left button then closes the
  // dialog instead of dialling.
  const phone = paysBills && brokerContactPhone;
  const advice = paysBills
    ? '请付款后继续用车，感谢您的理解与支持。'
    : '请联系企业付款后再重新发起订单！';
  return (
    <CommonDialog
      title="先运后付"
      content={`贵公司每月${settlementDay}号为结算日，Tavimo未收到贵公司付款，${advice}`}
      btnNum={paysBills ? 2 : 1}
      btnText="关闭"
      leftBtnText={phone ? '联系经纪人' : '取消'}
      rightBtnText="去付款"
      btnColor={accents.freight.main}
      cancelBtn={phone ? () => callPhone(phone) : onClose}
      confirmBtn={() => {
        // The owner's state keeps the dialog up, so it's cleared before the bills open.
        onClose();
        open('CompanyOrderList');
      }}
      clickExit={onClose}
    />
  );
}
