#include "characters/find_path.h"

#include <cstdlib>
#include <queue>
#include <tuple>

namespace {

struct Visited {
    bool seen = false, closed = false;
    int cost = 0;   // of the path so far
    int order = 0;  // in which nodes were first seen
    GridCell from;
};

constexpr int straight = 10, diagonal = 14;

// Too high where diagonal steps are possible. So the path found is not always the shortest, but it heads
// straight for the goal, as a person would.
int estimate(GridCell cell, GridCell goal) {
    return straight * (std::abs(cell.Row - goal.Row) + std::abs(cell.Column - goal.Column));
}

}  // namespace

std::vector<GridCell> findPath(const Scene::Grid& grid, GridCell start, GridCell goal) {
    if (!IsCellWalkable(grid, goal)) return {};
    const int rows = int(grid.size()), columns = int(grid[0].size());
    if (start.Row < -1 || start.Row > rows || start.Column < -1 || start.Column > columns) return {};

    // With a margin of one cell all round, for a start just outside the grid.
    std::vector<Visited> nodes((rows + 2) * (columns + 2));
    const auto nodeOf = [&](GridCell cell) -> Visited& {
        return nodes[(cell.Row + 1) * (columns + 2) + cell.Column + 1];
    };

    // The best node first; among equals, the one seen first. When a shorter path to a node is found, the node
    // is queued again with its old order, and its outdated entry is skipped later.
    using Entry = std::tuple<int, int, int, int>;  // cost and estimate, order, row, column
    std::priority_queue<Entry, std::vector<Entry>, std::greater<>> open;
    int seen = 0;
    nodeOf(start) = {.seen = true};
    open.emplace(0, seen++, start.Row, start.Column);

    while (!open.empty() && !nodeOf(goal).closed) {
        const auto [value, order, row, column] = open.top();
        open.pop();
        const GridCell here{row, column};
        Visited& node = nodeOf(here);
        if (node.closed) continue;
        node.closed = true;

        for (int r = row - 1; r <= row + 1; r++)
            for (int c = column - 1; c <= column + 1; c++) {
                const GridCell next{r, c};
                if (next == here || !IsCellWalkable(grid, next)) continue;
                Visited& neighbour = nodeOf(next);
                const int cost = node.cost + (r == row || c == column ? straight : diagonal);
                if (neighbour.closed || (neighbour.seen && cost >= neighbour.cost)) continue;
                if (!neighbour.seen) neighbour.order = seen++;
                neighbour.seen = true;
                neighbour.cost = cost;
                neighbour.from = here;
                open.emplace(cost + estimate(next, goal), neighbour.order, r, c);
            }
    }
    if (!nodeOf(goal).closed) return {};

    std::vector<GridCell> path{goal};
    while (path.back() != start) path.push_back(nodeOf(path.back()).from);
    return path;
}
