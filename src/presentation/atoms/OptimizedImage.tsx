import { memo } from 'react'
import { Picture } from '@/platform/picture'

const OptimizedImage = memo(Picture)
OptimizedImage.displayName = 'OptimizedImage'

export default OptimizedImage
