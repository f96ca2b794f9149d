import type { Id } from '@/api/cloud/posts';
import { open } from '@/core/navigation';

/** `refreshPage` runs when the post was deleted there. */
export const openLifePost = (id: Id, refreshPage: () => void) =>
  open('InformationDetailsPage', { entrance: 'life', newsId: String(id), refreshPage });
