import type { Panel, PanelRow } from '../../editor_kit/Panel';
import type { OrderSettings } from '../../model/shopSettings';
import { OrderStatusPage } from './OrderStatusPage';

const action = (field: keyof OrderSettings, label: string, purpose: string): PanelRow<OrderSettings> => ({
  control: 'page',
  label,
  value: ({ [field]: statuses }) => (
    <>
      {purpose}
      {statuses.length > 0 && <br />}
      {statuses.join(', ')}
    </>
  ),
  open: ({ [field]: statuses }, { open }) => open(<OrderStatusPage title={label} chosen={statuses} />),
});

/** Customers can cancel an order, for example, while it has one of the statuses chosen here. */
export const orderRows: Panel<OrderSettings> = [
  action('cancelOrderStatus', 'Cancel Order', 'Enable cancel order for orders'),
  action('refundOrderStatus', 'Refund Request', 'Enable refund request for  orders'),
  action('supportOrderStatus', 'Support Request', 'Enable support request for orders'),
];
