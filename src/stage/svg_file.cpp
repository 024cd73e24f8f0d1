/*
 * Reads an SVG file into drawings, each with its frames and the pieces on them. After the checks
 * and the table of ids, drawingOf starts at the root element, and readFrames gets a callback that
 * collects the pieces of a frame; a clip leads back into drawingOf, so the whole tree is made by
 * recursion. Plain drawing is gathered until a clip interrupts it and then becomes one picture,
 * which keeps the painting order. Faults are noted with their line while reading goes on; a file
 * that can't be parsed, nests too deeply or is no svg is refused whole.
 */
#include "stage/svg_file.h"

#include <algorithm>
#include <cctype>
#include <fstream>
#include <map>
#include <optional>
#include <set>
#include <sstream>

#include "stage/svg_frames.h"
#include "stage/svg_names.h"
#include "stage/svg_paint.h"
#include "stage/text.h"

namespace {

using pugi::xml_node;

// The place in the file where groups are nested deeper than anyone would draw them; 0: nowhere. The other
// functions here recurse into groups, and would overflow the stack.
ptrdiff_t tooDeep(pugi::xml_document& document) {
    struct Diver : pugi::xml_tree_walker {
        bool for_each(xml_node& node) override {
            constexpr int deepest = 200;
            // The root element has depth 0, and text nodes count too. Returning false ends the
            // walk at the first place found.
            if (depth() > deepest) place = node.offset_debug();
            return !place;
        }
        ptrdiff_t place = 0;
    } diver;
    document.traverse(diver);
    return diver.place;
}

// Serves for one read of one file. It keeps references to both constructor arguments, so they must
// outlive it.
class Reader {
public:
    Reader(SvgFile& result, const OtherSvg& other) : file(result), otherFile(other) {}

    void read();

private:
    // What an element inherits from the groups around it.
    struct Way {
        SvgLook look;
        cairo_matrix_t matrix = unmoved;  // to the clip around it
        bool hidden = false;
        // Outermost first. Emptied at the start of each drawing, and used to notice a group that
        // shows itself.
        std::vector<xml_node> uses;  // the `use` elements that show it
    };
    // The children of a clip on one of its frames, while they are being collected.
    struct Pose {
        // If this is null, every frame met is passed over.
        xml_node frame;
        std::vector<Piece> pieces;
        std::vector<std::pair<xml_node, Way>> plain;  // since the last child
        std::set<std::string> names;
    };
    // Plain drawing, by the elements it comes from, so that what is on all frames is made only once.
    using Shapes = std::map<std::vector<xml_node>, std::shared_ptr<const Picture>>;

    void fault(xml_node at, const std::string& reason);
    int lineAt(ptrdiff_t offset) const;
    int lineOf(xml_node element) const { return lineAt(element.offset_debug()); }
    xml_node byId(const std::string& id) const;
    // Drops the leading # of the link. An empty link gives an empty id, which is never in the
    // table, and so a null node.
    xml_node targetOf(xml_node use) const { return byId(linkOf(use).erase(0, 1)); }
    std::string symbolOf(xml_node element) const;

    void readIds(xml_node element);
    const Drawing* drawingOf(xml_node group, const SvgLook& look);
    std::vector<Piece> piecesOf(xml_node group, xml_node frame, const SvgLook& look, Shapes& shapes);
    bool isPlain(xml_node element);

    void gather(xml_node group, const Way& way, Pose& pose, Shapes& shapes);
    void gatherOne(xml_node element, const Way& way, Pose& pose, Shapes& shapes);
    void endShape(Pose& pose, Shapes& shapes);
    void addClip(xml_node element, const std::string& name, const Way& way, Pose& pose);
    void addText(Piece& piece, xml_node element, const SvgLook& look, const SvgOwn& own,
                 cairo_matrix_t& matrix);
    void addUse(Piece& piece, xml_node element, const SvgLook& look, const SvgOwn& own,
                cairo_matrix_t& matrix);
    void addImage(Piece& piece, xml_node element, cairo_matrix_t& matrix);

    SvgFile& file;
    const OtherSvg& otherFile;
    // Offset at which each line begins, in ascending order; lineAt searches it by halves.
    std::vector<ptrdiff_t> lineStarts{0};
    pugi::xml_document document;
    std::map<std::string, xml_node, std::less<>> ids;
    std::optional<SvgPainter> painter;
    SvgFault report = [this](xml_node at, const std::string& reason) { fault(at, reason); };

    struct Made {
        // Points into file.drawings, which grows while nested clips are read, so that container
        // must keep its elements where they are.
        Drawing* drawing;
        SvgLook look;
        // False while the frames are being read; meeting such an entry again means that the group
        // contains itself.
        bool ready = false;
    };
    std::map<xml_node, Made> made;
    std::map<xml_node, bool> plainness;
};

// --- names and places in the file

int Reader::lineAt(ptrdiff_t offset) const {
    return int(std::upper_bound(lineStarts.begin(), lineStarts.end(), offset) - lineStarts.begin());
}

void Reader::fault(xml_node at, const std::string& reason) {
    std::string text =
        file.path.string() + ":" + std::to_string(lineOf(at)) + ": " + symbolOf(at) + ": " + reason;
    // An element is visited again for each frame that shows it, so the same fault can arise many
    // times; it is kept once.
    if (std::find(file.faults.begin(), file.faults.end(), text) == file.faults.end())
        file.faults.push_back(text);
}

xml_node Reader::byId(const std::string& id) const {
    auto found = ids.find(id);
    return found == ids.end() ? xml_node() : found->second;
}

// The names down to a clip. A group that isn't a clip counts only directly inside <defs>.
std::string Reader::symbolOf(xml_node element) const {
    // Climbs to the nearest clip and puts the names above it in front: mcB inside mcA in the file
    // "root" gives "root.mcA.mcB". An element that is no clip gets the symbol of what surrounds
    // it, which suits the fault messages.
    for (; element && element != document.document_element(); element = element.parent()) {
        if (std::string name = clipName(element); !name.empty())
            return symbolOf(element.parent()) + "." + name;
        std::string_view id = element.attribute("id").value();
        if (!id.empty() && std::string_view(element.parent().name()) == "defs")
            return file.symbol + "." + std::string(id);
    }
    return file.symbol;
}

// --- the file

void Reader::read() {
    // A file that can't be opened yields an empty source, which the parser refuses below.
    std::ifstream stream(file.path, std::ios::binary);
    std::ostringstream all;
    all << stream.rdbuf();
    const std::string source = all.str();
    // Must be done before the first fault, as each one looks up its line here.
    for (size_t i = 0; i < source.size(); i++)
        if (source[i] == '\n') lineStarts.push_back(ptrdiff_t(i) + 1);
    // Keeps text nodes that hold nothing but spaces; by default pugixml drops them, and the space
    // between two words in separate elements would be lost.
    pugi::xml_parse_result parsed =
        document.load_buffer(source.data(), source.size(), pugi::parse_default | pugi::parse_ws_pcdata);
    xml_node root = document.document_element();
    auto refuseFile = [&](ptrdiff_t offset, const std::string& reason) {
        file.faults.push_back(file.path.string() + ":" + std::to_string(lineAt(offset)) + ": " + file.symbol +
                              ": " + reason);
        // Even a refused file gets one drawing with one empty frame, so that addImage can take
        // drawings[0].
        file.drawings.emplace_back().symbol = file.symbol;
        file.drawings.back().sections.resize(1);
        file.drawings.back().sections[0].frames.push_back({{}, {}, std::make_shared<std::vector<Piece>>()});
        file.ready = true;
    };
    if (!parsed) return refuseFile(parsed.offset, parsed.description());
    // Has to come before readIds and everything after it, since those functions recurse.
    if (ptrdiff_t place = tooDeep(document)) return refuseFile(place, "too many groups inside one another");
    if (std::string_view(root.name()) != "svg") return refuseFile(0, "no svg file");

    // Turns left, top, width, height into edges: "-10 0 800 500" becomes left -10, top 0, right
    // 790, bottom 500.
    if (auto box = readNumbers(root.attribute("viewBox").value()); box && box->size() == 4)
        file.view = {(*box)[0], (*box)[1], (*box)[0] + (*box)[2], (*box)[1] + (*box)[3]};
    else
        fault(root, "needs a viewBox of four numbers");

    // The painter and the `use` elements look up their targets by id, and a target may stand
    // further down in the file, so all ids are collected first.
    readIds(root);
    painter.emplace([this](const std::string& id) { return byId(id); }, file.view, report);
    // The root's entry is added before those of the clips inside it, which makes it the first of
    // the drawings.
    drawingOf(root, SvgLook{});
    // A clip in <defs> may be on no frame and still be requested by name.
    SvgLook handedDown;
    readLook(root, handedDown, report);
    // Comes after the root, so that a group shown there is first made with the look of its `use`.
    // Made here first, with the look of the root element, it could seem to be shown with two
    // different looks.
    for (xml_node defs : root.children("defs"))
        for (xml_node group : defs.children("g"))
            if (!clipName(group).empty() && !made.contains(group)) drawingOf(group, handedDown);
    // Until now, an image in another file that leads back here finds the file not ready and is
    // reported instead of followed.
    file.ready = true;
}

void Reader::readIds(xml_node element) {
    if (std::string id = element.attribute("id").value(); !id.empty() && !ids.emplace(id, element).second)
        fault(element, "the id \"" + id + "\" stands twice in the file");
    if (std::string_view(element.name()) == "style") {
        std::string rule = element.child_value();
        // Without its spaces the rule can be compared in one form, however it was laid out.
        std::erase_if(rule, [](char c) { return std::isspace(static_cast<unsigned char>(c)); });
        if (rule != ".frame+.frame{display:none}" && !rule.empty())
            fault(element, "a style sheet other than .frame+.frame{display:none}");
    }
    for (xml_node child : element.children())
        if (child.type() == pugi::node_element) readIds(child);
}

// --- clips

const Drawing* Reader::drawingOf(xml_node group, const SvgLook& handedDown) {
    SvgLook look = handedDown;
    SvgOwn own = readLook(group, look, report);
    look.paintOnly = false;  // applies to the clip as a whole, so its piece has it
    // The entry exists before the frames are read, which is how a group inside itself is noticed.
    // References into a std::map stay valid while nested clips add theirs.
    auto [known, isNew] = made.try_emplace(group);
    Made& entry = known->second;
    if (!isNew) {
        if (!entry.ready)
            fault(group, "a group that shows itself");
        else if (!(entry.look == look))
            fault(group, "is shown with different colours or lines: give them to the group itself");
        return entry.drawing;
    }
    entry.look = look;
    entry.drawing = &file.drawings.emplace_back();
    entry.drawing->symbol = symbolOf(group);
    entry.drawing->line = lineOf(group);
    if (group == document.document_element()) entry.drawing->view = file.view;
    // Lives as long as the reading of this one drawing. Within it, an element and the uses leading
    // to it settle its look and matrix, so they are enough as a key.
    Shapes shapes;
    const auto draw = [&](xml_node frame) {
        return Frame{.pieces = std::make_shared<std::vector<Piece>>(piecesOf(group, frame, look, shapes)),
                     .line = lineOf(frame ? frame : group)};
    };
    readFrames(*entry.drawing, group, draw, report);
    entry.ready = true;
    return entry.drawing;
}

// --- what is on a frame

std::vector<Piece> Reader::piecesOf(xml_node group, xml_node frame, const SvgLook& look, Shapes& shapes) {
    // Starts with an unmoved matrix: the group's own transform belongs to the piece that shows it,
    // not to its contents.
    Way way;
    way.look = look;
    Pose pose;
    pose.frame = frame;
    gather(group, way, pose, shapes);
    // No clip follows the last plain drawing to close it, so it is closed here.
    endShape(pose, shapes);
    return std::move(pose.pieces);
}

// Plain drawing contains neither clips nor frames.
bool Reader::isPlain(xml_node element) {
    if (auto known = plainness.find(element); known != plainness.end()) return known->second;
    plainness[element] = true;  // in case a group shows itself
    bool plain = clipName(element).empty() && std::string_view(element.name()) != "image";
    if (std::string_view(element.name()) == "use") {
        xml_node target = targetOf(element);
        // A `use` is as plain as its target; one without a target counts as plain too.
        plain = plain && (!target || isPlain(target));
    }
    for (xml_node child : element.children())
        if (isDrawn(child) && (isFrame(child) || !isPlain(child))) plain = false;
    return plainness[element] = plain;
}

void Reader::gather(xml_node group, const Way& way, Pose& pose, Shapes& shapes) {
    for (xml_node child : group.children())
        if (isDrawn(child)) gatherOne(child, way, pose, shapes);
}

void Reader::gatherOne(xml_node element, const Way& way, Pose& pose, Shapes& shapes) {
    std::string_view kind = element.name();
    // Passes over the frames that aren't being read. A frame reached through a `use` belongs to a
    // group without a clip name, which has no drawing of its own to play it.
    if (isFrame(element) && element != pose.frame) {
        if (!way.uses.empty())
            fault(way.uses.back(), "shows a group with frames, so it needs a name that begins with mc");
        return;
    }
    static const std::set<std::string_view> holders{"g", "use", "image", "text"};
    if (std::string name = clipName(element); !name.empty()) {
        if (holders.contains(kind)) {
            // What was drawn before the clip must lie beneath it. A path, a clip and another path
            // thus give three pieces in that order.
            endShape(pose, shapes);
            return addClip(element, name, way, pose);
        }
        fault(element, "\"" + name + "\" names a single shape: put it into a group and name that");
    }
    if (kind == "image") return fault(element, "an image needs a name that begins with mc");
    if (isPlain(element)) return void(pose.plain.emplace_back(element, way));

    // A group around clips doesn't become a clip itself.
    Way inner = way;
    SvgOwn own = readLook(element, inner.look, report);
    // The pieces in this group go straight into the clip around it, so no single piece is left
    // that could carry the fading or the mask.
    if (own.opacity != 1 || !own.hole.empty())
        fault(element, "a group around clips that is faded or masked needs a name that begins with mc");
    inner.matrix = inside(own.matrix, way.matrix);
    // What hides the frame itself is ignored, as this is the frame being read; hiding by groups
    // around it still counts.
    inner.hidden = way.hidden || (own.hidden && !isFrame(element));
    if (kind == "g") return gather(element, inner, pose, shapes);
    // Without this check, uses that lead back to one another would recurse without end.
    if (std::find(way.uses.begin(), way.uses.end(), element) != way.uses.end())
        return fault(element, "a group that shows itself");
    inner.uses.push_back(element);
    inner.matrix = inside(useMatrix(element), inner.matrix);
    gatherOne(targetOf(element), inner, pose, shapes);
}

// Makes one shape of all plain drawing since the last child.
void Reader::endShape(Pose& pose, Shapes& shapes) {
    // The key lists each element followed by its uses: a drawn directly and b shown through u give
    // a, b, u. The same b shown through another `use` may lie elsewhere and gets a picture of its
    // own.
    std::vector<xml_node> sources;
    for (const auto& [element, way] : pose.plain) {
        sources.push_back(element);
        sources.insert(sources.end(), way.uses.begin(), way.uses.end());
    }
    if (sources.empty()) return;
    auto& picture = shapes[sources];
    if (!picture) {
        auto drawn = std::make_shared<Picture>();
        for (const auto& [element, way] : pose.plain)
            if (!way.hidden) painter->add(*drawn, element, way.look, way.matrix);
        drawn->trim();
        picture = drawn;
    }
    if (!picture->empty()) {
        Piece piece;
        piece.picture = picture;
        piece.line = lineOf(pose.plain[0].first);
        pose.pieces.push_back(std::move(piece));
    }
    pose.plain.clear();
}

void Reader::addClip(xml_node element, const std::string& name, const Way& way, Pose& pose) {
    if (!pose.names.insert(name).second) fault(element, "two clips named \"" + name + "\" on one frame");
    if (name.find_first_not_of("ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789_") !=
        name.npos)
        fault(element, "a name can hold letters, digits and _ only; one like \"mcX-3\" was made by copying");

    std::string_view kind = element.name();
    SvgLook look = way.look;
    SvgOwn own = readLook(element, look, report);
    cairo_matrix_t matrix = inside(own.matrix, way.matrix);
    Piece piece;
    piece.kind = Clip::Kind::clip;
    piece.name = name;
    piece.line = lineOf(element);
    piece.alpha = own.opacity;
    // A hidden clip remains as an invisible piece, whereas hidden plain drawing is left out
    // altogether.
    piece.visible = !own.hidden && !way.hidden;
    piece.paintOnly = look.paintOnly;
    if (!own.hole.empty()) piece.hole = painter->hole(element, own.hole, unmoved);

    if (kind == "text") {
        addText(piece, element, look, own, matrix);
    } else if (kind == "image") {
        addImage(piece, element, matrix);
    } else if (kind == "use") {
        addUse(piece, element, look, own, matrix);
    } else {
        // Gets the look from around the group, because drawingOf reads the group's own attributes
        // itself.
        piece.drawing = drawingOf(element, way.look);
    }

    // A place can't hold a skew, which arises for instance from a turn inside a group that is
    // stretched in one direction. The piece then keeps its default place.
    if (auto place = placeOf(matrix))
        piece.place = *place;
    else
        fault(element, "is skewed by the groups around it");
    // A `use` or image whose target failed has neither drawing nor look and is dropped.
    if (piece.drawing || piece.look) pose.pieces.push_back(std::move(piece));
}

void Reader::addText(Piece& piece, xml_node element, const SvgLook& look, const SvgOwn& own,
                     cairo_matrix_t& matrix) {
    auto field = std::make_shared<TextLook>();
    std::vector<SvgLine> lines = linesOf(element);
    // Joins the lines with breaks, none before the first. Further down, lines[0] is read without a
    // check, so linesOf has to return at least one line.
    for (const SvgLine& line : lines) field->text += (&line == &lines[0] ? "" : "\n") + line.words;
    field->fontSize = look.fontSize;
    field->colour = colourNumber(look.fill.colour);
    field->align = look.align;
    field->width = own.wrapWidth;
    if (std::string glow = element.attribute("data-glow").value(); !glow.empty()) {
        // "#000 4" splits at the space into colour and size; without a space there is no size, and
        // the fault is reported.
        size_t gap = glow.find(' ');
        auto colour = readColour(glow.substr(0, gap));
        auto size = gap == glow.npos ? std::nullopt : readLength(glow.substr(gap));
        if (colour && size)
            field->glow = {colourNumber(*colour), *size};
        else
            fault(element, "data-glow needs a colour and a size, like \"#000 4\"");
    }

    // The file gives the position of the first baseline, the game that of the top left corner.
    double width = field->width > 0 ? field->width : measureText(TextState(*field)).width;
    // The file's x is the anchor of the alignment: with x 100 and width 60, the left edge is at
    // 100, 70 or 40 for left, middle and right.
    double left = lines[0].x;
    if (field->align == TextLook::Align::middle) left -= width / 2;
    if (field->align == TextLook::Align::right) left -= width;
    double top = lines[0].y - TextState::baseline * field->fontSize;
    // The shift goes innermost, so that a transform on the element turns and scales it along with
    // the text.
    matrix = inside({1, 0, 0, 1, left, top}, matrix);
    piece.kind = Clip::Kind::text;
    piece.look = field;
}

void Reader::addUse(Piece& piece, xml_node element, const SvgLook& look, const SvgOwn& own,
                    cairo_matrix_t& matrix) {
    xml_node target = targetOf(element);
    // An unknown id gives a null node with an empty name and ends here too; without a drawing,
    // addClip then leaves the piece out.
    if (std::string_view(target.name()) != "g")
        return fault(element, "\"" + linkOf(element) + "\" is no group of this file");
    // All uses share the group's one drawing, so a single `use` can't have its own setting for
    // these.
    for (const char* word : {"data-loop", "data-script"})
        if (element.attribute(word)) fault(element, std::string(word) + " belongs to the group that is used");

    // The group's own attributes apply to each of its uses.
    SvgLook groupLook = look;
    SvgOwn group = readLook(target, groupLook, report);
    // Both fadings apply: 0.5 on the `use` and 0.5 on the group make 0.25.
    piece.alpha *= group.opacity;
    piece.visible = piece.visible && !group.hidden;
    piece.paintOnly = groupLook.paintOnly;
    // Leads from the group's own coordinates to those inside the `use`.
    cairo_matrix_t between = inside(group.matrix, useMatrix(element));
    matrix = inside(between, matrix);
    // The mask on the `use` is given in the coordinates of the `use`, but a piece keeps its hole
    // in its own, hence the way back. The inversion overwrites between, so matrix has to be
    // finished before.
    if (!own.hole.empty() && cairo_matrix_invert(&between) == CAIRO_STATUS_SUCCESS)
        piece.hole = painter->hole(element, own.hole, between);
    if (!group.hole.empty()) piece.hole = painter->hole(target, group.hole, unmoved);
    // Takes look and not groupLook, as drawingOf applies the group's attributes again.
    piece.drawing = drawingOf(target, look);
}

void Reader::addImage(Piece& piece, xml_node element, cairo_matrix_t& matrix) {
    // The link counts from the folder of this file. The drawing taken below stays in the other
    // SvgFile, which must therefore live as long as this one is shown.
    const SvgFile* shown = otherFile(file.path.parent_path() / linkOf(element));
    if (!shown) return fault(element, "there is no drawing \"" + linkOf(element) + "\"");
    if (!shown->ready) return fault(element, "\"" + linkOf(element) + "\" shows this file again");
    piece.drawing = &shown->drawings[0];

    // Drawing programs move and stretch an image by these four attributes.
    auto number = [&](const char* name, double without) {
        return readLength(element.attribute(name).value()).value_or(without);
    };
    const Rect& view = shown->view;
    double width = number("width", view.width()), height = number("height", view.height());
    Point corner{number("x", 0), number("y", 0)};
    // An empty view would divide by zero, so it isn't scaled.
    double scaleX = view.width() > 0 ? width / view.width() : 1,
           scaleY = view.height() > 0 ? height / view.height() : 1;
    if (std::string_view(element.attribute("preserveAspectRatio").value()) != "none") {
        // Fits the whole view in evenly and centres it. A view of 100 by 50 in an image of 200 by
        // 200 is scaled by 2, not 4, and moves down by 50.
        double scale = std::min(scaleX, scaleY);
        corner.x += (width - view.width() * scale) / 2;
        corner.y += (height - view.height() * scale) / 2;
        scaleX = scaleY = scale;
    }
    // Brings the view's top left corner, which need not be at 0, to the corner of the image: a
    // view starting at -10, scaled by 2, is moved by 20 more.
    matrix =
        inside({scaleX, 0, 0, scaleY, corner.x - view.left * scaleX, corner.y - view.top * scaleY}, matrix);
}

}  // namespace

// Compares with the full symbol, such as "root.mcA"; an unknown one gives null. The pointer leads
// into drawings and is valid no longer than they are.
const Drawing* SvgFile::find(std::string_view name) const {
    auto found =
        std::find_if(drawings.begin(), drawings.end(), [&](const Drawing& d) { return d.symbol == name; });
    return found == drawings.end() ? nullptr : &*found;
}

// The path and symbol of the file must be set beforehand. While this runs, other is called for
// each image met.
void readSvgFile(SvgFile& file, const OtherSvg& other) { Reader(file, other).read(); }
