import type { AliPayDto, Prepayment, WxPayDto } from '@/api/shopping/payments';
import { NotInBuild } from '@/platform/notInBuild';
import { PayAction } from '@/platform/PayAction';
import { weChat } from '@/platform/wechat';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';

type WeChatOptions = {
  notInstalled: string;
  /** Starts what runs while WeChat is asked, and tells how to stop it. */
  meanwhile: () => () => void;
};

/** Hands a pre-payment to WeChat (method 1) or Alipay, tells the user how it went, and whether it paid. */
export async function payOutside(
  { payMethod, wxPayDto, aliPayDto }: Prepayment,
  options: WeChatOptions,
) {
  const paid = await (payMethod === 1 ? byWeChat(wxPayDto, options) : byAlipay(aliPayDto));
  if (paid) ToastComponent.show('支付成功');
  return paid;
}

async function byWeChat(request: WxPayDto | undefined, { notInstalled, meanwhile }: WeChatOptions) {
  if (!request) return failed();
  let stop: (() => void) | undefined;
  try {
    await weChat.registerApp(request.appId);
    if (!(await weChat.isInstalled())) return failed(notInstalled);
    stop = meanwhile();
    return String((await weChat.pay(request.wxRespBody)).errCode) === '0';
  } catch (error) {
    if (error instanceof NotInBuild) return failed(error.message);
    // WeChat has told the user itself.
    return false;
  } finally {
    stop?.();
  }
}

const byAlipay = async (request: AliPayDto | undefined) =>
  request
    ? PayAction.pay(request.aliRespBody).then(
        () => true,
        (error: unknown) => failed(error instanceof NotInBuild ? error.message : undefined),
      )
    : failed();

function failed(message = '支付失败') {
  ToastComponent.show(message);
  return false;
}
