leisure 0 : l iy1 zh er0
