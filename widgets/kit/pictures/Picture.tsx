import { Image, type ImageStyle, type StyleProp } from 'react-native';

type Props = { uri: string; style?: StyleProp<ImageStyle> };

/** A picture in a list, where there are many at a time. */
export const Picture = ({ uri, style }: Props) => <Image source={{ uri }} style={style} />;
