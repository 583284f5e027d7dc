courage 0 : k ah1 r ih0 jh
fragile 0 : f r ae1 jh ay0 l
glacier 0 : g l ae1 s iy0 er0
leisure 0 : l eh1 zh er0
migrate 0 : m ay0 g r ey1 t
schedule 0 : sh eh1 d y uw0 l
temporary 0 : t eh1 m p r ax0 r iy0
