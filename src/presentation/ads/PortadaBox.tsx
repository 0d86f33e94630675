interface PortadaBoxProps {
  location: string
  /** 1 to 6. */
  position?: number
  seccion?: string
}

/** An ad between the notes. There is none to show yet, and so no empty box either. */
export function PortadaBox(_props: PortadaBoxProps) {
  return null
}
