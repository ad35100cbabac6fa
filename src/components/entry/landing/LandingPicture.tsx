/*
 * Draws an SVG scene on a canvas of 360 by 240 units: sky, sun, hills and leaves, then a woman and
 * a man. SVG paints in document order, so each shape covers what came before it, and moving an
 * element changes its depth. The two figures are components within the same SVG, each with a shift
 * and scale of its own, and they share the colours and the line style defined at the top.
 */
import { useState } from 'react';
import { gradient } from '@/components/icons/drawing';
import { Circle, Defs, Ellipse, G, LinearGradient, Path, Rect, Stop, Svg } from '@/platform/svg';

/**
 * Her fringe is lighter than the hair behind it, and both necks are darker than the faces, so the
 * shapes stand out from each other.
 */
const hair = { her: '#4B2A3C', herFringe: '#5E364A', his: '#3A2730' };
const skin = { her: '#F6C3AA', herNeck: '#E9A98E', his: '#EBB18B', hisNeck: '#D99B73' };
/**
 * For the open curves of eyes and mouth, which would be filled with black without fill 'none'. The
 * const assertion keeps the values as literal types, as the strokeLinecap prop needs them.
 */
const line = { strokeWidth: 2.2, strokeLinecap: 'round', fill: 'none' } as const;

/** Two people who lean towards each other in front of a rising sun. */
export function LandingPicture() {
  // Each gradient has an id for its definition and a paint for the shapes that use it. Kept in
  // state, the pair stays the same from render to render.
  const [sky] = useState(() => gradient('landing-sky'));
  const [sun] = useState(() => gradient('landing-sun'));
  // "slice" enlarges the scene until it covers the box and crops the rest evenly. In a box of 720
  // by 340 the scale is 2, the scene becomes 480 high, and 70 are cut off at the top and at the
  // bottom.
  return (
    <Svg
      width="100%"
      height="100%"
      viewBox="0 0 360 240"
      preserveAspectRatio="xMidYMid slice"
      aria-hidden
    >
      <Defs>
        <LinearGradient id={sky.id} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor="#FFF7F9" />
          <Stop offset="1" stopColor="#FFDCE5" />
        </LinearGradient>
        <LinearGradient id={sun.id} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor="#FFD9B8" />
          <Stop offset="1" stopColor="#FF9DB6" />
        </LinearGradient>
      </Defs>
      <Rect width="360" height="240" fill={sky.paint} />
      <Circle cx="180" cy="146" r="78" fill={sun.paint} opacity="0.7" />
      <Path
        d="M0 170C36 150 66 148 104 160S196 172 240 156 324 144 360 160V240H0Z"
        fill="#FBC3D2"
        opacity="0.7"
      />
      <Path
        d="M30 190C28 168 34 146 48 130 54 150 48 174 34 192ZM334 190C336 172 330 152 318 138 311 156 316 176 330 192Z"
        fill="#52B3B3"
      />
      <Path
        d="M28 190C14 180 6 164 6 148 20 154 30 170 32 190ZM334 190C346 180 354 166 355 150 342 156 333 172 332 190Z"
        fill="#8FCBCC"
      />
      <Woman />
      <Man />
    </Svg>
  );
}

/**
 * Painted from back to front: hair, neck, clothes, the shade under the chin, then the head. The
 * hair behind and the head are two elements that turn by the same 7 degrees about the same point,
 * so change both or they come apart. The scale applies before the shift: that point, 124 and 165,
 * lands at 124 · 0.8 + 29 = 128.2 and 165 · 0.8 + 22 = 154.
 */
const Woman = () => (
  <G transform="translate(29 22) scale(0.8)">
    <Path
      transform="rotate(7 124 165)"
      d="M84 128C80 92 100 72 124 73 150 74 160 96 157 122 155 142 162 152 168 168 172 186 150 200 130 200H86C66 196 62 178 70 164 80 150 86 142 84 128Z"
      fill={hair.her}
    />
    <Path
      d="M111 137H137V159C137 169 146 173 158 176L150 201H98L90 176C102 173 111 169 111 159Z"
      fill={skin.herNeck}
    />
    <Path
      d="M44 237C44 199 66 181 96 174 104 192 142 193 152 174 184 181 204 199 205 237Z"
      fill="#FF427A"
    />
    <Path d="M111 150V160C117 172 131 173 137 163V150Z" fill="#D68F76" />
    <G transform="rotate(7 124 165)">
      <Path
        d="M98 116C98 96 110 86 125 87 140 88 149 99 148 119 147 141 136 158 124 157 109 156 98 138 98 116Z"
        fill={skin.her}
      />
      <Path
        d="M92 130C88 98 104 78 126 79 148 80 158 98 152 126 148 110 140 102 130 95 122 107 106 114 92 130Z"
        fill={hair.herFringe}
      />
      <Path d="M110 123q5 4.5 10 0M130 123q5 4.5 9 0" stroke={hair.herFringe} {...line} />
      <Path d="M118 140q7 6.5 14 0" stroke="#C2475E" {...line} />
      <Circle cx="108" cy="132" r="5" fill="#FF8FA3" opacity="0.5" />
      <Circle cx="141" cy="132" r="5" fill="#FF8FA3" opacity="0.5" />
    </G>
  </G>
);

/**
 * The head turns by −7 degrees, against the woman's 7, which tilts the two towards each other. The
 * ears come before the face, which covers their inner parts, and the beard and hair come after it.
 * As the whole figure follows the woman, his shoulder lies over hers where they meet.
 */
const Man = () => (
  <G transform="translate(41 17) scale(0.8)">
    <Path
      d="M227 133H255V159C255 169 266 173 280 176L262 201H220L202 176C216 173 227 169 227 159Z"
      fill={skin.hisNeck}
    />
    <Path
      d="M152 243C152 201 178 181 212 173L241 201 270 173C304 181 328 201 329 243Z"
      fill="#2E4A62"
    />
    <Path d="M212 173L220 167 241 194 262 167 270 173 258 201 241 194 224 201Z" fill="#FFFFFF" />
    <Path d="M227 148V157C234 169 248 169 255 157V148Z" fill="#C07F58" />
    <G transform="rotate(-7 241 165)">
      <Ellipse cx="212" cy="119" rx="5" ry="7.5" fill="#DB9C74" />
      <Ellipse cx="270" cy="119" rx="5" ry="7.5" fill="#DB9C74" />
      <Path
        d="M211 110C211 90 226 80 241 80 257 80 271 91 271 111 268 136 257 155 241 155 226 155 214 136 211 110Z"
        fill={skin.his}
      />
      <Path
        d="M211 112C216 122 222 128 227 131 233 127 249 127 255 131 260 128 266 122 271 112 271 142 257 161 241 161 225 161 211 142 211 112Z"
        fill={hair.his}
      />
      <Path
        d="M211 114C206 86 220 67 243 67 266 67 276 86 271 114 269 106 267 101 264 96 250 100 232 98 222 91 217 98 214 106 211 114Z"
        fill={hair.his}
      />
      <Path d="M224 116q5 4.5 10 0M248 116q5 4.5 10 0" stroke={hair.his} {...line} />
      <Path d="M233 138q8 8 16 0Z" fill="#FFFFFF" />
    </G>
  </G>
);
