/** Editors often leave no blank between a link and the words around it. */
export const prepareHtml = (html: string) =>
  html
    .replace(/([^\s([{¿¡«"'“‘])(?=<a[\s>])/gi, '$1 ')
    // Tags may end before the next word begins.
    .replace(/<\/a>(?=(?:<[^>]*>)*[^\s<.,;:!?)\]}"'»”’…])/gi, '</a> ')
