category 0 : k ae1 t ax0 g ax0 r iy0
ceremony 0 : s eh1 r ax0 m ax0 n iy0
courage 0 : k ah1 r ih0 jh
donate 0 : d ow0 n ey1 t
figure 0 : f ih1 g er0
fragile 0 : f r ae1 jh ay0 l
frustrate 0 : f r ah0 s t r ey1 t
glacier 0 : g l ae1 s iy0 er0
laboratory 0 : l ax0 b aa1 r ax0 t r iy0
leisure 0 : l eh1 zh er0
locate 0 : l ow0 k ey1 t
migrate 0 : m ay0 g r ey1 t
military 0 : m ih1 l ax0 t r iy0
ordinary 0 : ao1 r d ax0 n r iy0
schedule 0 : sh eh1 d y uw0 l
temporary 0 : t eh1 m p r ax0 r iy0
