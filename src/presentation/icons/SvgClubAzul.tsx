import { Circle, ClipPath, Defs, G, Path, Rect, Svg, type SvgProps } from 'react-native-svg'
import { CLUB, EMBLEM_AND_NAME } from './clubArtwork'

/** The club's logo. Its colours are its own, whatever colour it is given. */
export const SvgClubAzul = (props: SvgProps) => (
  <Svg viewBox="0 0 682.8 406.15" {...props}>
    <Defs>
      <ClipPath id="club-lower-half">
        <Rect y={145} width={683} height={180} />
      </ClipPath>
    </Defs>
    <Path d={CLUB} fill="#006aa4" />
    <Path d={CLUB} fill="#2185bc" clipPath="url(#club-lower-half)" />
    <Circle cx={641.8} cy={267.6} r={22.4} fill="#f6b11a" />
    <Rect x={3} y={339.5} width={667.8} height={63.7} rx={31.85} fill="none" stroke="#006aa4" strokeWidth={3} />
    <G transform="scale(0.1)">
      <Path d={EMBLEM_AND_NAME} fill="#006aa4" />
    </G>
    <Circle cx={648.3} cy={371.5} r={34.5} fill="#f6b11a" />
    <Path d="M648.3 337a34.5 34.5 0 0 1 0 69z" fill="#e5a226" />
    <Path d="M648.3 351v41M627.8 371.5h41" stroke="#fff" strokeWidth={11} />
  </Svg>
)
