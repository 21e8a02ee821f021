// The neutral tones of the drawings, a little cooler than the interface's greys.
const PALE = '#e9edf4'
const LIGHT = '#dbe1eb'
const MIDDLE = '#c8d0dd'
const GREY = '#aab4c6'
const DARK = '#5c6780'
const NAVY = '#0b1f5b'

export function ExceptionCoverEmpty() {
  return (
    <svg aria-hidden="true" className="h-full" fill="none" viewBox="0 0 147 110">
      <rect
        fill={MIDDLE}
        height="72"
        rx="8"
        transform="rotate(-15 60 52)"
        width="56"
        x="34"
        y="16"
      />
      <path
        d="M64 20h46a8 8 0 0 1 8 8v48l-18 18H64a8 8 0 0 1-8-8V28a8 8 0 0 1 8-8Z"
        fill={PALE}
        paintOrder="stroke"
        stroke="#ffffff"
        strokeWidth="6"
      />
      <path d="M118 76h-12a6 6 0 0 0-6 6v12Z" fill={GREY} />
      <g fill={GREY}>
        <circle cx="75" cy="54" r="3.5" />
        <circle cx="87" cy="54" r="3.5" />
        <circle cx="99" cy="54" r="3.5" />
      </g>
    </svg>
  )
}

export function ExceptionCoverError() {
  const left = 'M47 18h27l4 11-8 11 7 12-8 12 7 13-5 15H47a8 8 0 0 1-8-8V26a8 8 0 0 1 8-8Z'
  const right = 'M74 18h26a8 8 0 0 1 8 8v58a8 8 0 0 1-8 8H71l5-15-7-13 8-12-7-12 8-11Z'
  return (
    <svg aria-hidden="true" className="h-full" fill="none" viewBox="0 0 147 110">
      <mask id="kivo-exception-tips-error-mask-0">
        <path d={left} fill="#ffffff" />
      </mask>
      <mask id="kivo-exception-tips-error-mask-1">
        <path d={right} fill="#ffffff" />
      </mask>
      <g strokeLinecap="round" strokeWidth="6">
        <g transform="translate(-5 1) rotate(-6 56 92)">
          <path d={left} fill={PALE} />
          <g mask="url(#kivo-exception-tips-error-mask-0)">
            <path d="M50 40h60M50 57h60" stroke="#ffffff" />
          </g>
        </g>
        <g transform="translate(5 1) rotate(6 91 92)">
          <path d={right} fill={LIGHT} />
          <g mask="url(#kivo-exception-tips-error-mask-1)">
            <path d="M40 40h57M40 57h49" stroke={MIDDLE} />
          </g>
        </g>
      </g>
    </svg>
  )
}

export function ExceptionCoverNoPermission() {
  return (
    <svg aria-hidden="true" className="h-full" fill="none" viewBox="0 0 147 110">
      <path d="M54 50V35a19.5 19.5 0 0 1 39 0v15" stroke={MIDDLE} strokeWidth="9" />
      <rect fill={LIGHT} height="50" rx="10" width="72" x="37.5" y="46" />
      <path d="M51 71h40" stroke="#ffffff" strokeLinecap="round" strokeWidth="8" />
      <circle cx="94" cy="71" fill={DARK} r="11" stroke={LIGHT} strokeWidth="3" />
      <path d="m90 67 8 8m0-8-8 8" stroke="#ffffff" strokeLinecap="round" strokeWidth="2.6" />
    </svg>
  )
}

export function ExceptionCoverOther() {
  const jumper = 'M96 57c-8 2-12 5-13 12l2 33h44l2-33c-1-7-5-10-13-12l-5-2H101Z'
  return (
    <svg aria-hidden="true" className="h-full" fill="none" viewBox="0 0 214 138">
      <clipPath id="kivo-exception-tips-other-clip-0">
        <path d="M0 0h212.239v119.384H0Z" />
      </clipPath>
      <clipPath id="kivo-exception-tips-other-clip-1">
        <path d={jumper} />
      </clipPath>
      <g
        clipPath="url(#kivo-exception-tips-other-clip-0)"
        stroke={NAVY}
        strokeLinecap="round"
        strokeLinejoin="round"
        strokeWidth="1.6"
      >
        <path
          d="M40 111a23 23 0 0 1-3-46 27 27 0 0 1 30-36 41 41 0 0 1 73-8 29 29 0 0 1 38 34 28 28 0 0 1-4 56Z"
          fill={PALE}
          stroke="none"
        />

        <path d="M45 20 35 37h8l-4 14 14-19h-8l5-12Z" fill="#ffffff" />
        <circle cx="176" cy="31" fill="#ffffff" r="12" />
        <path d="M176 24v7l5 3" />
        <path
          d="M167 60h26a5 5 0 0 1 5 5v17a5 5 0 0 1-5 5h-19l-7 6v-6a5 5 0 0 1-5-5V65a5 5 0 0 1 5-5Z"
          fill="#ffffff"
        />
        <path d="M171 67h18v13h-18Zm0 1 9 7 9-7" fill={LIGHT} />

        <path
          d="M147 52v-5l-5-4a1.9 1.9 0 0 1 2.5-2.8l2.5 1.8v-8a1.7 1.7 0 0 1 3.4 0v-1.8a1.7 1.7 0 0 1 3.4 0v1.8a1.7 1.7 0 0 1 3.4 0v9.5l-2.2 8.5Z"
          fill="#ffffff"
        />
        <path d="M150.4 34v5M153.8 34v5" strokeWidth="1.2" />
        <Limb d="M124 67c6 10 16 13 21 7l5-18" fill={MIDDLE} width={10} />
        <Limb d="M89 68c-7 8-10 15-8 20l10 8" fill={MIDDLE} width={10} />
        <g clipPath="url(#kivo-exception-tips-other-clip-1)" stroke="none">
          <path d={jumper} fill={MIDDLE} />
          <path d="M93 70h40M93 75h40" stroke="#ffffff" />
        </g>
        <path d="M80.8 68.8l3.5-4.4c2.5-3.6 5.5-6 11.5-7.8l5-2h12l5 2c8 2 12 5 13 12l-2 33M92 75c-3 4-5 8-5 11" />

        <path
          d="M88 96c-16-1-31 3-31 11 0 7 13 9 30 9h40c17 0 30-2 30-9 0-8-15-12-31-11Z"
          fill={GREY}
        />
        <path d="M142 106c-9 .5-17 2-24 4.5M71 106c15 .5 28 4 38 10" />
        <path d="M105 116c2-5 8-6 13-5s8 3 8 5Z" fill="#ffffff" />

        <path d="M90 80h34a3 3 0 0 1 3 3.4l-2 18.6H89l-2-18.6A3 3 0 0 1 90 80Z" fill={NAVY} />
        <path d="M84 102h46" strokeWidth="3" />
        <circle cx="107" cy="91" fill={PALE} r="2.5" stroke="none" />

        <path d="M101 46v9a6 5 0 0 0 12 0v-9Z" fill="#ffffff" />
        <circle cx="96.5" cy="37" fill="#ffffff" r="2.5" />
        <circle cx="117.5" cy="37" fill="#ffffff" r="2.5" />
        <path d="M97 28h20v11c0 7-4 11-10 11s-10-4-10-11Z" fill="#ffffff" />
        <path
          d="M97 38c2 3 4 2.5 6 2.5 1.5 0 3-.8 4-.8s2.5.8 4 .8c2 0 4 .5 6-2.5 1 10-3 15.5-10 15.5S96 48 97 38Z"
          fill={NAVY}
        />
        <path d="M104.5 45c1.6 1.2 3.4 1.2 5 0" stroke="#ffffff" />
        <path
          d="M97.5 35c-4-10-1-18 10-18 9 0 13 7 9 18-1.6-2-2-5-2.5-8-5 1.8-10 1.8-14 0-1.5 2-1.5 5-2.5 8Z"
          fill={NAVY}
        />
        <path d="M103 33.5v.5M111 33.5v.5" strokeWidth="2" />
      </g>
    </svg>
  )
}

interface LimbProps {
  d: string
  width: number
  fill: string
}

/** An arm or a leg: a thick line with an outline. */
function Limb({ d, width, fill }: LimbProps) {
  return (
    <>
      <path d={d} strokeWidth={width + 3.2} />
      <path d={d} stroke={fill} strokeWidth={width} />
    </>
  )
}
