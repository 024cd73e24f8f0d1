/*
 * Checks the drawing of the map against a table of rooms. For each room the names of its marks are
 * put together as text, and each mark must exist or be absent as the table says, and lie in the
 * half of the map where the room is seen. At the end both halves are checked for their shape and
 * their close buttons.
 */
#include <gtest/gtest.h>

#include "engine/folders.h"
#include "stage/stage.h"

namespace {

// The names of a room's marks on the map are built from the name of the room. If one is misspelt in the map,
// nothing reports it.
constexpr int picture = 1, sign = 2, cross = 4;
// The marks are bits of one number: Raton has picture | sign, 1 + 2 = 3, and 3 & cross is 0, so a
// clip mcEquisRaton would be an error.
struct Room {
    const char* name;
    const char* part;  // the half that shows when the map is opened there
    int marks;
};
constexpr Room rooms[] = {
    {"Herobrine", "mcZoom", picture | sign | cross},
    {"Raton", "mcZoom", picture | sign},
    {"Doctor", "mcZoom", picture | sign},
    {"Mouse", "mcZoom", picture | sign | cross},
    {"PrevioMouse", "mcZoom", picture | sign},
    {"Inicio", "mcZoom", picture},
    {"PrevioPikachu", "mcZoom", picture | sign},
    {"Pikachu", "mcZoom", picture | sign | cross},
    {"DespuesPikachu", "mcZoom", picture | sign},
    {"PrevioSonic", "mcZoom", sign},
    {"Sonic", "mcZoom", picture | sign | cross},
    {"PrevioEyeless", "mcZoom2", sign},
    {"Eyeless", "mcZoom2", picture | sign | cross},
    {"Rake", "mcZoom2", picture | sign | cross},
    {"PrevioRake", "mcZoom2", sign},
    {"Zorrito", "mcZoom2", sign},
    {"Jack", "mcZoom2", picture | sign | cross},
    {"Circo", "mcZoom2", picture | sign},
    {"Dummy", "mcZoom2", sign},
    {"Ganador", "mcZoom2", picture | sign},
    {"Dummy2", "mcZoom2", picture | sign},
    {"Lavender", "mcZoom2", picture | sign},
    {"Computadora", "mcZoom2", picture | sign},
    {"Link", "mcZoom2", picture | sign | cross},
    {"Zalgo", "mcZoom2", picture | sign | cross},
    {"Teletubie", "mcZoom2", picture | sign | cross},
    {"Aspiradora", "mcZoom2", picture | sign},
    {"PrevioMascara", "mcZoom2", sign},
    {"SkullKid", "mcZoom2", picture | sign | cross},
};

// Edges that coincide still count as inside.
bool within(const Rect& inner, const Rect& outer) {
    return inner.left >= outer.left && inner.top >= outer.top && inner.right <= outer.right &&
           inner.bottom <= outer.bottom;
}

}  // namespace

TEST(Map, HasTheMarksOfEveryRoomWhereTheyAreSeen) {
    Stage stage({.art = artFolder()});
    Clip map = stage.root().add(stage.make("mcCuartoMapa", "mcCuartoMapa"));
    stage.run(1);

    for (const Room& room : rooms) {
        const std::string name = room.name;
        const Rect seen = map.child(room.part).stageBounds();
        // Fails for a mark too many as well as for a missing one. The position is only looked at
        // if the clip exists, and the test goes on, so one run reports all bad names.
        const auto check = [&](const std::string& mark, bool wanted) {
            const Clip clip = map.child(mark);
            EXPECT_EQ(bool(clip), wanted) << mark;
            EXPECT_TRUE(!clip || within(clip.stageBounds(), seen)) << mark << " reaches out of " << room.part;
        };
        // This one has no bit in the table, as every room needs it.
        check("mc" + name, true);
        check("mc" + name + "Mapa", room.marks & picture);
        check("mcSigno" + name, room.marks & sign);
        check("mcEquis" + name, room.marks & cross);
    }
    for (const auto& [part, button] : {std::pair{"mcZoom", "mcCloseScreen1"}, {"mcZoom2", "mcCloseScreen2"}}) {
        const Rect seen = map.child(part).stageBounds();
        // Both halves need the proportions 800 to 500, whatever their size.
        EXPECT_DOUBLE_EQ(seen.width() / seen.height(), 800.0 / 500) << part;
        EXPECT_TRUE(within(map.child(button).stageBounds(), seen)) << button;
    }
}
