import type { Id } from '@/api/cloud/posts';
import type { Nav } from '@/core/navigation/useNav';

export const openLifePost = (nav: Nav, id: Id) =>
  nav.open('InformationDetailsPage', { entrance: 'life', newsId: String(id) });
