/*
 * Keeps a list of listeners per event and calls them in turn. A listener is shared between that
 * list and the copy that tell() walks through, so the flag set by removeIf() reaches a call
 * already under way.
 */
#include "stage/events.h"

#include "stage/node.h"

void Events::listen(On event, Node& clip, std::string_view name, std::function<void(const Event&)> hear) {
    if (!listens(event, clip, name))
        listeners[event].push_back(std::make_shared<Listener>(&clip, std::string(name), std::move(hear)));
}

bool Events::listens(On event, const Node& clip, std::string_view name) const {
    const auto found = listeners.find(event);
    if (found == listeners.end()) return false;
    for (const auto& listener : found->second)
        if (listener->clip == &clip && listener->name == name) return true;
    return false;
}

template <class Match>
void Events::removeIf(On event, Match match) {
    std::erase_if(listeners[event], [&](const auto& listener) {
        if (match(*listener)) listener->removed = true;
        return listener->removed;
    });
}

void Events::unlisten(On event, const Node& clip, std::string_view name) {
    removeIf(event, [&](const Listener& l) { return l.clip == &clip && l.name == name; });
}

void Events::unlistenAll(const Node& clip) {
    // removeIf() looks up keys that exist already, so the map doesn't change under this loop.
    for (const auto& [event, all] : listeners)
        removeIf(event, [&](const Listener& l) { return l.clip == &clip; });
}

void Events::tell(On event, const Event& data) {
    // A copy: a listener added meanwhile hears only the next event, and a removed one is no longer called.
    const auto present = listeners[event];
    // Checked at each one's turn, so a listener that takes a clip off display silences it within
    // the same event.
    for (const auto& listener : present)
        if (!listener->removed && listener->clip->displayed) listener->hear(data);
}
