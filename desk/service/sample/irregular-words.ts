/** Words with their irregular forms. A few verbs have no other form than their own. */
export const irregularWords = `
arise arose arisen
be am is are was were been being
become became
begin began begun
breed bred
bring brought
broadcast
build built
burst
buy bought
can could
child children
choose chose chosen
come came
dig dug
do does did done
draw drew drawn
fall fell fallen
far farther further
feel felt
find found
fly flew flown
forbid forbade forbidden
forgive forgave forgiven
freeze froze frozen
get got gotten
give gave given
go goes went gone
good better best
have has had
hear heard
hero heroes
hold held
keep kept
know knew known
leaf leaves
let
life lives
make made
man men
many more most
may might
meet met
mouse mice
overcome overcame
put
read
ring rang rung
run ran
say said
see saw seen
sell sold
send sent
shall should
shine shone
show shown
sing sang sung
sink sank sunk
sleep slept
speak spoke spoken
spend spent
stand stood
swim swam swum
take took taken
tell told
thief thieves
throw threw thrown
volcano volcanoes
wake woke woken
wear wore worn
weave wove woven
will would
write wrote written
`
  .trim()
  .split('\n')
  .map((line) => line.split(' '));
