import { change, type None, notLoaded, read } from '../operation';

export type Member = {
  levelName: string;
  levelPicture?: string;
  /** Growth points. */
  signScore: number;
  /** Growth points missing for the next grade. */
  levelUp: number;
  /** 0 is V1, 6 is V7. */
  currentLevel: number;
  /** Days signed in a row. */
  continueSign: number;
  /** The server's time text, or milliseconds after a sign-in on this phone. */
  lastSignDate?: string | number;
};

export const roleTileIds = {
  station: 1,
  landlord: 2,
  rider: 3,
  driver: 4,
  agent: 5,
  broker: 6,
} as const;

export type RoleTile = {
  /** One of `roleTileIds`. */
  id: string | number;
  roleAvatarUrl: string;
  roleLinkName: string;
  /** 1: the person has this role already. */
  isOwn?: number;
};

export type PersonalCenter = {
  userCenterDto?: Member;
  userRoleDtoList?: RoleTile[];
  /** 0 while something is unread. */
  userUnreadMessageNum?: number | string;
  customerServicePhone?: string;
};

type PointsDetail = {
  integrationResource: string;
  createTime: string;
  /** Below zero for a use. */
  integrationNum: number;
  /** 0 a gain, 1 a use. */
  incomeExpend: number;
};

type Month = 'currentMonth' | 'beforeMonth' | 'assignMonth';

export type Points = Partial<
  Record<'availableIntegration' | `${Month}${'get' | 'Use'}Integration`, number> &
    Record<`${Month}IntegrationDetailDtoList`, PointsDetail[]>
>;

/** One field a request. */
type ProfileChange = {
  /** A data URI. */
  userAvatar?: string;
  userSex?: number;
  userAddress?: string;
  nickName?: string;
};

type Task = { taskName: string; taskRemark: string; taskClickName: string; isCompleted: number };

export const personalCenter = {
  'userPersonalCenter/getPersonalCenter': read.get<None, PersonalCenter>({
    signed: false,
    absent: notLoaded,
  }),
  'userPersonalCenter/getSign': change.get<None, None>({ signed: false }),
  'userPersonalCenter/userTask': read.get<None, { userTaskDtoList?: Task[] }>({ signed: false }),
  /** An empty `assignTime` asks for this month and the one before; else it is "yyyy-MM". */
  'userPersonalCenter/getUserIntegrationDetail': read.post<{ assignTime: string }, Points>({
    signed: false,
    absent: notLoaded,
  }),
  'userPersonalCenter/updatePersonalInfo': change.post<ProfileChange, None>({
    signed: 'either',
    pictures: true,
  }),
  /** The address of a page: 0 the company's introduction, 1 the members' guide. */
  'userPersonalCenter/getAboutUs': read.get<{ aboutType: 0 | 1 }, string>({
    signed: false,
    absent: '',
  }),
};
