/*
 * Opens the details of a life post, with the id as text and any refresh callbacks the caller has
 * for them.
 */
import type { Id } from '@/api/cloud/posts';
import type { RootParamList } from '@/core/navigation';
import type { Nav } from '@/core/navigation/useNav';

type Told = Pick<RootParamList['InformationDetailsPage'], 'refresh' | 'refreshPage'>;

export const openLifePost = (nav: Nav, id: Id, told?: Told) =>
  nav.open('InformationDetailsPage', { entrance: 'life', newsId: String(id), ...told });
