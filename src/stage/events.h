/*
 * Declares the registry of listeners; event, clip and name together identify one.
 */
#pragma once

#include <functional>
#include <map>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "stage/clip.h"

// The listeners for each event, called in the order in which they were added.
class Events {
public:
    void listen(On event, Node& clip, std::string_view name, std::function<void(const Event&)> hear);
    void unlisten(On event, const Node& clip, std::string_view name);
    void unlistenAll(const Node& clip);
    void tell(On event, const Event& data = {});

private:
    struct Listener {
        // Not owned; the node must outlive its entry.
        Node* clip;
        std::string name;
        std::function<void(const Event&)> hear;
        bool removed = false;
    };
    bool listens(On event, const Node& clip, std::string_view name) const;
    template <class Match>
    void removeIf(On event, Match match);

    // Shared pointers, because tell() works on a copy of the list and must see `removed` change
    // and keep an erased entry alive.
    std::map<On, std::vector<std::shared_ptr<Listener>>> listeners;
};
