/*
 * Plays an update service whose answers can be set from outside. The release act stores a whole
 * scenario in town.release, and the three GET acts answer from it: the start report, the check for
 * an update and the progress of a download. Faults are produced on demand by throwing.
 */
import type { Acts } from '@/sandbox/server/door';

const offers = ['nothing', 'update', 'expired'] as const;
const faults = ['nothing', 'check', 'download'] as const;

const firstRelease = {
  offer: 'nothing' as (typeof offers)[number],
  name: '1.1.0',
  description: '1. 首页打开更快了\n2. 快递取件码更醒目\n3. 修复了一些已知问题',
  downloadUrl: '',
  breaks: 'nothing' as (typeof faults)[number],
  /** The next start finds its update undone. */
  rollsBack: false,
};

/**
 * Each town gets its own copy, because updateStart writes to the release; a shared object would
 * carry that change into firstRelease.
 */
export const emptyUpdates = () => ({ release: { ...firstRelease } });

const size = 2_400_000;
/**
 * At this step a full download takes 2,400,000 / 300,000 = 8 pieces.
 */
const piece = 300_000;

/**
 * A missing word counts as "nothing"; an unknown one throws an error that lists the allowed words.
 */
function oneOf<Word extends string>(words: readonly Word[], field: string, given: unknown) {
  const word = words.find((each) => each === (given ?? 'nothing'));
  if (!word) throw new Error(`${field}: one of ${words.join(', ')}`);
  return word;
}

/** {"do": "release", "offer", "name", "description", "downloadUrl", "breaks", "rollsBack"} */
export const updateActs: Acts = {
  release(town, fields) {
    // The release is replaced as a whole, so a field left out returns to its default and does not
    // keep its last value.
    town.release = {
      offer: oneOf(offers, 'offer', fields.offer),
      name: String(fields.name ?? firstRelease.name),
      description: String(fields.description ?? firstRelease.description),
      downloadUrl: String(fields.downloadUrl ?? ''),
      breaks: oneOf(faults, 'breaks', fields.breaks),
      rollsBack: fields.rollsBack === true,
    };
  },
};

/** The hot-update service, as a browser reaches it under /sandbox/. It hands out no code. */
export const updateService: Acts = {
  'GET updateStart'({ release }) {
    const { rollsBack } = release;
    // Read first and then cleared, so a rollback is reported to one start only.
    release.rollsBack = false;
    return { isRolledBack: rollsBack };
  },
  'GET update'({ release: { offer, name, description, downloadUrl, breaks } }, { running }) {
    if (breaks === 'check') throw new Error('the update service is down');
    if (offer === 'expired') return { expired: true, currentVersion: name, downloadUrl };
    // An update is offered only while the running name differs, so a client that has installed it
    // is told it is up to date.
    return offer === 'update' && running !== name
      ? { update: true, name, description }
      : { upToDate: true };
  },
  'GET updatePiece'({ release }, { from }) {
    const received = Math.min(size, Number(from) + piece);
    // Half is 1,200,000, and the fourth piece, which reaches it exactly, still arrives. The fifth,
    // at 1,500,000, fails.
    if (release.breaks === 'download' && received > size / 2) throw new Error('the line broke');
    return { received, total: size };
  },
};
