/** Stands where a picture is missing or still on its way. */
export const PLACEHOLDER_IMAGE: number = require('../../../../assets/images/default/opinionDefault.png')
