/*
 * Holds what differs between the two sides of a fleet: paths, texts, row mapping and the codes
 * that are sent. Pages take one of the two objects and read the same keys from it, so a new key
 * belongs in both. `FleetSide` is derived from the objects themselves.
 */
import { RequestState, type FleetEntry, type FleetRequest } from '@/api/delivery/fleets';

/** A captain sees vehicles and their drivers. */
export const asCaptain = {
  listPath: 'vehicle/motorcade/vehicleManageList',
  emptyText: '还没有车辆，请添加车辆',
  row: (entry: FleetEntry) => ({
    img: entry.carPedestrianPhotoUrl,
    name: entry.userName,
    carName: `${entry.licensePlateNumber} / ${entry.vehicleName}`,
  }),
  opensEarnings: true,
  add: { label: '添加车辆', title: '添加管理车辆' },
  end: { label: '移除', removeOrOut: 0, toast: '已移除此车' },
  requests: {
    path: 'vehicle/motorcade/vehicleManageApply',
    title: '车辆管理请求',
    emptyText: '目前暂无车辆管理请求',
    toAnswer: '等待加入管理',
    nameOf: (request: FleetRequest) => request.licensePlateNumber,
  },
  sheet: { title: '加入管理车辆', nameLabel: '姓名', plateLabel: '车牌号' },
} as const;

/** A member sees captains. */
export const asMember = {
  listPath: 'vehicle/motorcade/motorcadeManageList',
  emptyText: '还没有加入车队哦，去加入吧',
  row: (entry: FleetEntry) => ({
    img: entry.userAvatar,
    name: entry.userName,
    plateNumber: entry.licensePlateNumber,
    carName: entry.phoneNumber,
  }),
  opensEarnings: false,
  add: { label: '加入车队', title: '加入车队' },
  end: { label: '退出', removeOrOut: 1, toast: undefined },
  requests: {
    path: 'vehicle/motorcade/motorcadeManageApply',
    title: '车队管理请求',
    emptyText: '目前暂无车队管理请求',
    toAnswer: '邀您加入车队',
    // While the request waits for this driver, the phone number and the name stand together; in
    // other states the number stands alone.
    nameOf: ({ applyState, phoneNumber, userName }: FleetRequest) =>
      applyState === RequestState.toAnswer ? `${phoneNumber} ${userName}` : phoneNumber,
  },
  sheet: { title: '加入车队请求', nameLabel: '车队长姓名', plateLabel: '被管车牌号' },
} as const;

export type FleetSide = typeof asCaptain | typeof asMember;

/**
 * The state is used as an index: 0 gives the side's own waiting text, 1 and 2 the next two, and a
 * number beyond them, such as 3, reads as expired.
 */
export const requestStateText = ({ requests }: FleetSide, applyState: number) =>
  [requests.toAnswer, '等待对方确认', '对方已拒绝'][applyState] ?? '请求已过期';
