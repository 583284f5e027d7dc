/** Words with their irregular forms. A few verbs have no other form than their own. */
export const irregularWords = `
arise arose arisen
bad worse worst
be am is are was were been being
bear born borne
become became
begin began begun
break broke broken
breed bred
bring brought
broadcast
build built
burst
buy bought
can could
child children children's
choose chose chosen
come came
cost
cut
dig dug
do does did done
draw drew drawn
drive drove driven
eat ate eaten
fall fell fallen
far farther further
feel felt
fight fought
find found
fly flew flown
foot feet
forbid forbade forbidden
forgive forgave forgiven
freeze froze frozen
get got gotten
give gave given
go goes went gone
good better best
grow grew grown
half halves
have has had
hear heard
hero heroes
hold held
hurt
keep kept
knife knives
know knew known
leaf leaves
leave left
let
lie lied lay lain
life lives
make made
man men men's
many more most
may might
mean meant
meet met
mouse mice
overcome overcame
pay paid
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
show showed shown
sing sang sung
sink sank sunk
sit sat
sleep slept
speak spoke spoken
spend spent
stand stood
swim swam swum
take took taken
teach taught
tell told
thief thieves
think thought
throw threw thrown
tooth teeth
volcano volcanoes
wake woke woken
wear wore worn
weave wove woven
wife wives
will would
win won
write wrote written
`
  .trim()
  .split('\n')
  .map((line) => line.split(' '));
