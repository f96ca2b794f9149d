import type { Id } from '@/api/cloud/posts';
import type { Nav } from '@/core/navigation/useNav';

/** `refreshPage` runs when the post was deleted there. */
export const openLifePost = (nav: Nav, id: Id, refreshPage: () => void) =>
  nav.open('InformationDetailsPage', { entrance: 'life', newsId: String(id), refreshPage });
