import type { Bill as BillView, companyBills } from '@/api/enterprise/companyBills';
import { noBroker } from '@/api/enterprise/companyBrokers';
import { callersCompany, joinCodeOf, type Company } from '@/sandbox/books/companies';
import { billsOf, ridesOf, unpaidBillsOf, type Bill } from '@/sandbox/books/delivery/bills';
import { vehicleTypes } from '@/sandbox/books/delivery/catalogue';
import { sumOf, yuan } from '@/sandbox/books/money';
import { keepFile } from '@/sandbox/books/pictures';
import { dayOf, minuteText, monthOf } from '@/sandbox/books/time';
import { refuse, type Handlers } from '@/sandbox/server/call';
import type { Town } from '@/sandbox/town';
import { drawBill, drawQrCode } from './papers';
import { pageData, rideView } from './views';

const findBill = (town: Town, company: Company, num: string) =>
  billsOf(town, company).find((bill) => bill.num === num) ?? refuse(400, '账单不存在');

const billView = ({ name }: Company, { num, cents, rides, paid }: Bill): BillView => ({
  enterpriseBillNum: num,
  enterpriseName: name,
  billAmountStr: yuan(cents),
  useCarTimes: rides.length,
  vehicleStartTimeStr: dayOf(rides.at(-1)!.createdAt),
  vehicleEndTimeStr: dayOf(rides[0]!.createdAt),
  paymentStatus: Number(paid),
});

export const companyBillHandlers: Handlers<typeof companyBills> = {
  'delivery/common/deliveryEnterpriseManageInit'(town, call) {
    const company = callersCompany(town, call);
    const unpaid = unpaidBillsOf(town, company);
    const current = unpaid.filter(({ month }) => month === monthOf(town.now()));
    company.qrCodeUrl ??= keepFile(town, 'image/png', drawQrCode(joinCodeOf(company)));
    return {
      enterpriseName: company.name,
      deliveryEnterpriseBillSummaryDto: {
        monthNotPayBillAmountStr: yuan(sumOf(current, ({ cents }) => cents)),
        totalNotPayBillAmount: sumOf(unpaid, ({ cents }) => cents) / 100,
      },
      enterpriseQrCodeUrl: company.qrCodeUrl,
      logisticsBrokerId: company.brokerId ?? noBroker,
    };
  },

  'order/status/deliveryEnterpriseUseCarAnalysis'(town, call) {
    const rides = ridesOf(town, callersCompany(town, call)).filter(
      ({ createdAt }) => monthOf(createdAt) === call.params.searchMonth,
    );
    return vehicleTypes
      .flatMap(({ id, typeName, typePictureUrl }) => {
        const used = rides.filter(({ vehicleTypeId }) => String(vehicleTypeId) === id);
        if (!used[0]) return [];
        return {
          vehicleTypeName: typeName,
          vehicleTypePictureUrl: typePictureUrl,
          deadLineStr: minuteText(used[0].createdAt),
          useCarTimes: used.length,
        };
      })
      .sort((a, b) => b.useCarTimes - a.useCarTimes);
  },

  'order/detail/deliveryEnterpriseBill'(town, call) {
    const company = callersCompany(town, call);
    return pageData(billsOf(town, company), call.params, (bill) => billView(company, bill));
  },

  'order/status/deliveryEnterpriseBillDetail'(town, call) {
    const { rides } = findBill(town, callersCompany(town, call), call.params.enterpriseBillNum);
    return pageData(rides, call.params, (ride) => rideView(town, ride));
  },

  'order/status/deliveryEnterpriseBillDownLoad'(town, call) {
    const company = callersCompany(town, call);
    const bill = findBill(town, company, call.params.enterpriseBillNum);
    const rides = bill.rides.map((ride) => rideView(town, ride));
    return keepFile(town, 'text/html; charset=utf-8', drawBill(billView(company, bill), rides));
  },
};
