/*
 * Runs checkDrawings, which returns one text for each fault, on three folders: one filled with
 * faulty drawings, one holding the examples cut out of the artists' guide, and the art of the game
 * itself. The first test joins the faults into one string and looks for each expected piece in it,
 * so further faults don't make it fail. The other two tests fail on any fault at all.
 */
#include "clips/check_drawings.h"

#include <gtest/gtest.h>

#include <fstream>

#include "../stage/art_folder.h"
#include "engine/folders.h"

TEST(CheckDrawings, FindsEveryFaultOfTheFolder) {
    ArtFolder art;
    art.draw("root.svg", R"svg(<g class="frame"/>
        <g class="frame" data-file="game.svg"/><g class="frame" data-file="gone.svg"/>)svg");
    // This mcScreen is the window whose name the clip in mcCuartoA repeats.
    art.draw("game.svg", R"svg(<g id="mcScreen"/><g id="mcCortina"><path d="M0 0H9V9H0Z"/></g>)svg");
    // Expected line numbers are one higher than in this text, whose first line is empty:
    // mcBlockWalk2 is on the third line and reported at 4, the loose path on the sixth and
    // reported at 7. A line added above them shifts these numbers. The positions matter too:
    // mcDoor begins at y = 340 and is 50 high, hence the 390 in its fault, and the target of
    // mcFlechaArriba at x = 500 lies outside the floor, which ends at 400.
    art.draw("mcCuartoA.svg", R"svg(
        <g id="mcWalkRange"><path d="M0 300H400V350H0Z"/></g>
        <g id="mcBlockWalk2"/><g id="mcScreen"/>
        <g id="mcProximityLineFront" transform="translate(0 280)"/>
        <g id="mcProximityLineBottom" transform="translate(0 340)"/>
        <path d="M0 0H9V9Z"/>
        <g id="mcGuiaStart"><circle cx="5" r="3"/></g>
        <g id="mcZoomDoor"><rect x="9" width="80" height="50"/></g>
        <g id="mcFlechaArriba" transform="translate(500 320)"><g id="u.mcGraph"/><g id="u.mcTarget"/></g>
        <g id="mcFlechaAbajo" transform="translate(300 240)">
          <g id="w.mcGraph"><path d="M-20-30H20V30H-20Z"/></g><g id="w.mcTarget" transform="translate(90 100)"/>
        </g>
        <g id="mcDoor" transform="translate(300 340)">
          <g id="d.mcGraph"><rect width="50" height="50"/></g><g id="d.mcTarget"/>
        </g>
        <g id="mcKey"><g class="frame" id="Escenary"/></g>
        <g id="mcMan"><g class="frame"><g id="m.mcBlock"/><g id="m.mcBoca"/></g><g class="frame"/></g>
        <g id="mcDog"><g class="frame" id="Stand_Lateral"/><g class="frame" id="Walk_Lateral"/></g>
        <g id="mcWord" data-script="language"><g class="frame" id="Ruso"/></g>
        <g id="mcLid">
          <g class="frame">
            <g id="l.mcGraph"><g class="frame" id="l.Normal"/><g class="frame" id="l.Open" data-run="3"/></g>
          </g>
          <g class="frame"/>
        </g>)svg");
    // The arrow spans x from 0 to 90 and y from 200 to 250, so it hangs over the point (50, 330)
    // where mcGuiaHere makes a character stop.
    art.draw("mcCuartoB.svg", R"svg(
        <g id="mcFlechaArriba"><g id="u.mcGraph"><path d="M0 200H90V250H0Z"/></g></g>
        <g id="mcGuiaHere" transform="translate(50 330)"><circle r="3"/></g>)svg");
    art.draw("mcBroken.svg", R"svg(<rect fill="reddish"/>)svg");
    art.draw("mcTorn.svg", "<g>");
    art.draw("mcDoor.old.svg", "<g>");  // no drawing of the game
    // Different folders don't keep two drawings of one name apart.
    art.draw("a/mcTwin.svg", "");
    art.draw("b/mcTwin.svg", "");
    art.draw("mcPerdiste.svg", R"svg(<g class="frame" id="Fox"/>)svg");
    art.draw("mcBell.svg", "<g class='frame'/>\n<g class='frame' id='Rings' data-sound='dingdong'/>");

    std::string all;
    for (const std::string& fault : checkDrawings(art.folder)) all += fault + "\n";
    // Many entries are only a part of the fault's text, without file or line, so they survive
    // changes to the layout of the drawings above.
    for (const char* expected : {
             "game.svg:2: game: mcCortina reaches onto the stage",
             "root.svg:1: root: there is no drawing \"gone\"",
             "mcCuartoA.svg:4: mcCuartoA: mcBlockWalk2 comes after a missing number",
             "mcCuartoA.svg:4: mcCuartoA: mcScreen has the same name as a window",
             "mcProximityLineFront must lie lower",
             "mcGuiaStart must be centred",
             "mcZoomDoor must have its origin",
             "mcCuartoA.svg:7: mcCuartoA: shapes outside any clip",
             "mcFlechaArriba has its mcTarget off the floor",
             "mcFlechaAbajo covers the face of a character that stops at mcDoor",
             "mcDoor can be tapped down to y = 390",
             "mcCuartoA.mcKey: a carried item has two frames",
             "mcMan is a character and must stand below the near line",
             "mcCuartoA.mcMan: a character needs the pose Walk_Lateral",
             "mcCuartoA.mcMan: a character needs its mcBlock on all frames",
             "mcCuartoA.mcMan: a character needs an mcGraph",
             "mcCuartoA.mcMan: mcBoca needs two frames",
             "mcCuartoA.mcDog: a character needs its mcBlock",
             "mcCuartoB: mcFlechaArriba covers the face of a character that stops at mcGuiaHere",
             "mcCuartoA.mcWord: needs the label English",
             "mcCuartoA.mcLid: mcGraph plays animations",
             "mcBroken.svg:2: mcBroken: fill",
             "mcTorn.svg:3: mcTorn: ",
             "mcTwin.svg has the same name",
             "mcPerdiste: has no mcCerrar on the frame \"Fox\"",
             "mcBell.svg:3: mcBell: there is no sound dingdong",
         })
        EXPECT_NE(all.find(expected), std::string::npos) << expected << "\nis missing in\n" << all;
}

// The example in the guide for artists must pass the guide's own rules.
TEST(CheckDrawings, FindsNoneInTheExampleOfTheGuide) {
    const auto read = [](const char* file) {
        std::ifstream stream(artFolder() / file);
        return std::string(std::istreambuf_iterator<char>(stream), {});
    };
    const std::string guide = read("README.md");
    ArtFolder art;
    art.write("shared/mcWendralman.svg", read("shared/mcWendralman.svg"));
    // The examples are taken in the order of the guide: the first xml block becomes the room, the
    // second the wolf. Another xml block placed before them would be saved under the wrong name.
    size_t at = 0;
    for (const char* name : {"mcCuartoEjemplo.svg", "shared/mcLobo.svg"}) {
        // The 7 skips the opening fence with its line break, so that the drawing starts at its
        // first tag.
        const size_t begin = guide.find("```xml\n", at) + 7, end = guide.find("```", begin);
        ASSERT_LT(begin, end);
        art.write(name, guide.substr(begin, end - begin));
        // Steps over the closing fence, so that the next search starts behind it.
        at = end + 3;
    }
    for (const std::string& fault : checkDrawings(art.folder)) ADD_FAILURE() << fault;
    // 3 + 3 * 13 makes 42 frames, so a change to the wolf's frames in the guide needs a change
    // here. The drawing is found by its bare name, although it was written to shared.
    EXPECT_EQ(art.read("mcLobo").frames().size(), 3u + 3 * 13);
}

TEST(CheckDrawings, FindsNoneInTheGame) {
    for (const std::string& fault : checkDrawings(artFolder())) ADD_FAILURE() << fault;
}
