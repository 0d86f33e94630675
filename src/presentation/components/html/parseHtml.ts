import { Parser } from 'htmlparser2'
import { decodeEntities } from '@/shared/utils/decodeEntities'

/** One element of a piece of HTML. */
export interface HtmlElement {
  /** Lower case; "" holds a run of text that stands between blocks. */
  tag: string
  attributes: Record<string, string | undefined>
  children: HtmlNode[]
  /** Holds blocks, one below the other; otherwise text. */
  isContainer?: boolean
}

/** Text comes with its blanks as a reader sees them, and "\n" only where a line ends. */
export type HtmlNode = string | HtmlElement

const names = (list: string) => new Set(list.split(' '))
const UNSEEN = names('head link meta noscript object script source style template title track')
const BLOCKS = names(
  'address article aside blockquote body center dd details div dl dt fieldset figcaption figure footer form h1 h2 h3 ' +
    'h4 h5 h6 header hr iframe img li main nav ol p picture pre section summary table tbody td tfoot th thead tr ul video',
)
/** Stands for a <br> until the blanks around it are gone. */
const LINE_END = '\u2028'

const createElement = (tag: string, attributes: HtmlElement['attributes'] = {}): HtmlElement => ({
  tag,
  attributes,
  children: [],
})

function buildTree(html: string) {
  const root = createElement('body')
  const open = [root]
  const append = (node: HtmlNode) => {
    const { children } = open[open.length - 1]!
    const last = children[children.length - 1]
    // A comment divides a text.
    if (typeof node === 'string' && typeof last === 'string') children[children.length - 1] = last + node
    else children.push(node)
  }
  const parser = new Parser(
    {
      onopentag(tag, attributes) {
        const decoded = Object.entries(attributes).map(([name, value]) => [name, decodeEntities(value)])
        const element = createElement(tag, Object.fromEntries(decoded))
        if (tag === 'br') append(LINE_END)
        else if (!UNSEEN.has(tag)) append(element)
        open.push(element)
      },
      ontext: (text) => append(decodeEntities(text)),
      onclosetag: () => open.pop(),
    },
    // The parser's own table of entities weighs more than the rest of an article's screen.
    { decodeEntities: false },
  )
  parser.end(html)
  return root
}

const isBlock = (node: HtmlNode): boolean =>
  typeof node !== 'string' && (BLOCKS.has(node.tag) || node.children.some(isBlock))

const isBlank = (node: HtmlNode): boolean =>
  typeof node === 'string' ? /^[\s\u2028]*$/.test(node) : node.children.every(isBlank)

/** Drops the blanks that no reader sees: repeated ones, and those at a line's ends. */
function tidyText(nodes: HtmlNode[], follows = ' '): string {
  nodes.forEach((node, i) => {
    if (typeof node !== 'string') {
      follows = tidyText(node.children, follows)
      return
    }
    let text = node.replace(/[ \t\r\n\f]+/g, ' ').replace(/ ?\u2028 ?/g, '\n')
    if (/\s/.test(follows)) text = text.replace(/^ /, '')
    nodes[i] = text
    follows = text.slice(-1) || follows
  })
  return follows
}

/** Cuts blanks and line ends from one side; false when nothing else was there. */
function trim(nodes: HtmlNode[], side: 'start' | 'end'): boolean {
  const order = [...nodes.keys()]
  if (side === 'end') order.reverse()
  return order.some((i) => {
    const node = nodes[i]!
    if (typeof node !== 'string') return trim(node.children, side)
    nodes[i] = node.replace(side === 'start' ? /^[ \n]+/ : /[ \n]+$/, '')
    return nodes[i] !== ''
  })
}

function toText(nodes: HtmlNode[]) {
  tidyText(nodes)
  trim(nodes, 'start')
  trim(nodes, 'end')
  return nodes
}

/** Text among blocks becomes a block of its own. */
function arrange(element: HtmlElement): HtmlElement {
  if (!element.children.some(isBlock)) {
    toText(element.children)
    return element
  }
  element.isContainer = true
  const blocks: HtmlElement[] = []
  let run: HtmlElement | undefined
  for (const node of element.children) {
    if (isBlock(node)) {
      run = undefined
      blocks.push(arrange(node as HtmlElement))
    } else if (run) {
      run.children.push(node)
    } else if (!isBlank(node)) {
      run = { ...createElement(''), children: [node] }
      blocks.push(run)
    }
  }
  for (const block of blocks) if (!block.tag) toText(block.children)
  element.children = blocks
  return element
}

/** Reads a piece of HTML, however broken, into the blocks and texts that a reader sees. Scripts are dropped. */
export const parseHtml = (html: string) => arrange(buildTree(html))

export const textOf = (node: HtmlNode): string => (typeof node === 'string' ? node : node.children.map(textOf).join(''))

/** Every element with this tag, in document order. */
export const findAll = (element: HtmlElement, tag: string): HtmlElement[] =>
  element.children.flatMap((child) => {
    if (typeof child === 'string') return []
    return child.tag === tag ? [child, ...findAll(child, tag)] : findAll(child, tag)
  })
