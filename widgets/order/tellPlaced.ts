import { ToastComponent } from '@/widgets/kit/overlays/Toast';

/** For an order that was taken without its number being told: no checkstand can open. */
export const tellPlaced = () => ToastComponent.show('下单成功，请到订单中支付');
