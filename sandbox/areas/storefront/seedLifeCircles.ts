/*
 * Gives stations their life circles and fills these with posts from the rows of `lifeRows`. Each
 * post is published as of its age in hours, then gets either a few likes and comments from
 * neighbours or, where its text asks for it, a thousand comments. `asOf` sets the clock back for
 * posts and reactions, so they bear past times.
 */
import { dice } from '@/sandbox/books/dice';
import { ids, neighbourIds, numbered, type Resident } from '@/sandbox/books/residents';
import { addComment, publishLifePost, setLike, type LifePost } from '@/sandbox/books/social/posts';
import { asOf, day, hour, minute } from '@/sandbox/books/time';
import type { Town } from '@/sandbox/town';
import { lifePostTypes } from './lifeCircle';
import { circleNotices, lifeComments, lifeRows } from './lifeTexts';

const backgrounds = [40, 2, 14, 34, 9, 24];
/** Its keeper has set nothing yet. */
const untended = '7010';

export function seedLifeCircles(town: Town) {
  // The second keeper's stations get no circle.
  const stations = town.stations.filter(({ keeperId }) => keeperId !== ids.secondKeeper);
  // Station 7006 gets circle 9006. The first station takes notice 0 and the others rotate through
  // 1 to 3: index 1 takes notice 2, index 3 takes notice 1.
  town.lifeCircles = stations.map(({ id, name, photo }, index) => ({
    id: String(Number(id) + 2000),
    stationId: id,
    name: name.replace(/(服务|便民)站$/, '生活圈'),
    icon: photo,
    ...(id === untended
      ? { background: '', notice: '' }
      : {
          background: numbered('post', backgrounds[index % backgrounds.length]!),
          notice: circleNotices[index && 1 + (index % 3)]!,
        }),
  }));

  for (const row of lifeRows.trim().split('\n')) {
    // Six fields parted by single spaces, so the text itself can't contain one: what follows it
    // would be lost.
    const [hours, stationId = '', author = '', type, photo, text = ''] = row.split(' ');
    // A numeric author is an index into `neighbourIds`; a name gives no index and is looked up in
    // `ids`.
    const post = asOf(town, town.now() - Number(hours) * hour, () =>
      publishLifePost(town, neighbourIds[Number(author)] ?? ids[author as Resident], {
        stationId,
        type: lifePostTypes[Number(type) - 1]!,
        text,
        pictures: photo === '0' ? [] : [numbered('post', Number(photo))],
      }),
    );
    if (text.includes('盖楼')) pileUpComments(post);
    else answer(town, post, lifeComments[Number(type) - 1]!);
  }
}

/** Some neighbours like and comment within a day. */
function answer(town: Town, post: LifePost, texts: string[]) {
  const luck = dice(post.text);
  const others = neighbourIds.filter((userId) => userId !== post.userId);
  // The bound is the post's age, at most a day: for a post two hours old it is two hours, so that
  // reactions don't lie in the future.
  const later = () => post.at + luck.below(Math.min(town.now() - post.at, day));
  for (const userId of luck.draw(others, luck.below(4))) {
    asOf(town, later(), () => setLike(town, post, userId, true));
  }
  for (const text of luck.draw(texts, luck.below(4))) {
    asOf(town, later(), () => addComment(town, post, luck.pick(others), text));
  }
}

/** Written past the book, which would leave the keeper a thousand notices. */
function pileUpComments(post: LifePost) {
  const luck = dice(post.text);
  // Replaces the post's comments. They come every four minutes, the last 4000 minutes or nearly
  // three days after the post, which must be at least that old. Reversing puts the newest first.
  post.comments = Array.from({ length: 1000 }, (_, index) => ({
    id: `${post.id}${1001 + index}`,
    userId: luck.pick(neighbourIds),
    at: post.at + (index + 1) * 4 * minute,
    text: `${index + 1}楼，${luck.pick(['恭喜开张', '来沾沾喜气', '冲着水果来的', '支持一下'])}`,
  })).reverse();
}
