admire 0 : ax0 d m ay1 er0
adventure 0 : ax0 d v eh1 n ch er0
associate 0 : ax0 s ow1 s iy0 ey1 t
collect 0 : k ax0 l eh1 k t
combine 0 : k ax0 m b ay1 n
concrete 0 : k aa1 n k r iy1 t
conduct 0 : k ax0 n d ah1 k t
decade 0 : d eh1 k ey0 d
decrease 0 : d ih0 k r iy1 s
detail 0 : d iy1 t ey0 l
digest 0 : d ay0 jh eh1 s t
essay 0 : eh1 s ey0
estimate 0 : eh1 s t ax0 m ey1 t
graduate 0 : g r ae1 jh uw0 ey1 t
import 0 : ih0 m p ao1 r t
impress 0 : ih0 m p r eh1 s
invite 0 : ih0 n v ay1 t
miniature 0 : m ih1 n ax0 ch er0
object 0 : aa1 b jh eh0 k t
vehicle 0 : v iy1 ax0 k ax0 l
