import { ActionMenu, type Action } from '@/widgets/kit/overlays/ActionMenu';

type OfPost = {
  popupText: 'more';
  /** The viewer wrote it. */
  own: boolean;
  collected: boolean;
  /** A life circle's post can't be collected or hidden. */
  life?: boolean;
  collect: () => void;
  remove: () => void;
  hide: () => void;
};

type Props = (OfPost | { popupText: 'report' }) & { report: () => void; closeModal: () => void };

function actionsOf(props: Props): Action[] {
  if (props.popupText === 'report')
    return [{ icon: 'jubao', label: '举报用户', press: props.report }];
  const both: Action[] = props.own
    ? [
        { icon: 'shoucang1', label: props.collected ? '取消收藏' : '收藏', press: props.collect },
        { icon: 'shanchu1', label: '删除', press: props.remove },
      ]
    : [
        { icon: 'jubao', label: '不感兴趣', press: props.hide },
        { icon: 'jubao1', label: '举报该帖', press: props.report },
      ];
  return props.life ? both.slice(1) : both;
}

/** What a post's three dots offer, or a chat's: `{open && <NewsActionSheet>}`. */
export function NewsActionSheet(props: Props) {
  return <ActionMenu actions={actionsOf(props)} onClose={props.closeModal} />;
}
