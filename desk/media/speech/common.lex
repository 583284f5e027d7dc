adventure 0 : ax0 d v eh1 n ch er0
admire 0 : ax0 d m ay1 er0
combine 0 : k ax0 m b ay1 n
miniature 0 : m ih1 n ax0 ch er0
vehicle 0 : v iy1 ax0 k ax0 l
