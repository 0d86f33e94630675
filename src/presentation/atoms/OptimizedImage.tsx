import { memo } from 'react'
import { Picture } from '@/platform/picture'

const OptimizedImage = memo(Picture)

export default OptimizedImage
