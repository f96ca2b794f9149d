import { ToastComponent } from '@/widgets/kit/overlays/Toast';

/** What is said of an order that was taken, where no checkstand opens for it. */
export const placedUnpaid = '下单成功，请到订单中支付';

export const tellPlaced = () => ToastComponent.show(placedUnpaid);
