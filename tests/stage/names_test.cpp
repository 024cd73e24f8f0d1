/*
 * Checks the values and names that the game reads and writes by text. Numbers go to text and back,
 * values are compared and tested for truth, and a clip's properties, children and aliases are
 * looked up by name.
 */
#include <gtest/gtest.h>

#include "art.h"

namespace {

TEST(Value, NumbersAsTextAndBack) {
    // Going through the text must give back exactly the same number, which is why 0.1 + 0.2 keeps
    // all its digits. Minus zero loses its sign, which the comparison does not notice.
    const std::pair<double, const char*> texts[] = {
        {9, "9"},
        {0.5, "0.5"},
        {-0.0, "0"},
        {-12.25, "-12.25"},
        {0.1 + 0.2, "0.30000000000000004"},
        {100000, "100000"},
        {1e21, "1e+21"},
        {0.0001, "0.0001"},
    };
    for (const auto& [number, text] : texts) {
        EXPECT_EQ(numberText(number), text);
        EXPECT_EQ(readNumber(text), number);
    }
    // Spaces around a number are allowed, but not inside it. Whatever is no finite number gives
    // nothing instead of 0, and that includes 1e999, which is too large for a double.
    const std::pair<const char*, std::optional<double>> numbers[] = {
        {" 3.0 ", 3}, {"+4", 4}, {".5", .5},  {"", {}},    {"  ", {}},  {"3 4", {}},
        {"3,5", {}},  {"x", {}}, {"+-1", {}}, {"inf", {}}, {"nan", {}}, {"1e999", {}},
    };
    for (const auto& [text, number] : numbers) EXPECT_EQ(readNumber(text), number) << text;
}

TEST(Value, UnsetEmptyAndFalseAreThreeThings) {
    const Value values[] = {Value(), "", false, 0, "0", 1, true, "true"};
    // Compares each pair in both orders. The addresses tell whether both are the same element, so
    // 0, "0", false and the empty text must all differ.
    for (const Value& a : values)
        for (const Value& b : values) EXPECT_EQ(a == b, &a == &b) << a.text() << "|" << b.text();
    int record = 0;
    const Value kept(&record);
    EXPECT_EQ(kept.record<int>(), &record);
    // A record remembers its type, and asking for another one gives null.
    EXPECT_EQ(kept.record<double>(), nullptr);
    // Text is true unless it is empty, so even "0" is true, unlike the number 0.
    EXPECT_TRUE(kept.isTrue() && Value("0").isTrue());
    EXPECT_FALSE(Value("").isTrue() || Value(0).isTrue() || Value(Clip()).isSet());
}

TEST(Names, PropertiesKeepTheirOrderAndNeverMoveAClip) {
    Art art;
    const Drawing* dot = art.add("dot", {frame({})});
    art.add("root", {frame({clip("mcGraph", dot), clip("Task", dot)})});
    Stage stage(art.setup());
    Clip root = stage.root(), graph = root.child("mcGraph");
    root.set("Scene", "CUARTO_INICIO");
    root.set("Task", 1);
    root.set("Empty", Value());
    // Writing a property again changes its value but not its position, so Scene stays first.
    root.set("Scene", "CUARTO_CALLE");
    root.set("x", 99);  // a name read from a file never moves a clip
    EXPECT_EQ(root.x(), 0);
    std::string names;
    for (const auto& [name, value] : root.properties()) names += name + "=" + value.text() + " ";
    EXPECT_EQ(names, "Scene=CUARTO_CALLE Task=1 Empty= x=99 ");
    // A property that holds an unset value still exists until it is removed by name.
    EXPECT_TRUE(root.has("Empty"));
    root.unset("Empty");
    EXPECT_FALSE(root.has("Empty"));

    EXPECT_EQ(root.named("Task"), Value(root.child("Task")));  // a child before a property
    EXPECT_EQ(root.named("Scene"), Value("CUARTO_CALLE"));
    // An alias is a second name for the same child, both for child and for named.
    root.alias("mcBlock", "mcGraph");
    EXPECT_EQ(root.child("mcBlock"), graph);
    EXPECT_EQ(root.named("mcBlock"), Value(graph));
}

}  // namespace
