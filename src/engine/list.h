#pragma once

#include <algorithm>
#include <memory>
#include <utility>
#include <vector>

template <class Value, class... Others>
bool isOneOf(const Value& value, const Others&... others) {
    return ((value == others) || ...);
}

// A list numbered from 1: list[1] is the first, list[list.count()] the last.
template <class T>
class List {
public:
    List() = default;
    List(std::initializer_list<T> first) : items(first) {}

    int count() const { return int(items.size()); }
    bool empty() const { return items.empty(); }
    bool has(int number) const { return number >= 1 && number <= count(); }
    T& operator[](int number) { return items.at(number - 1); }
    const T& operator[](int number) const { return items.at(number - 1); }
    T& last() { return items.back(); }

    void add(T item) { items.push_back(std::move(item)); }
    void removeAt(int number) { items.erase(items.begin() + number - 1); }
    void clear() { items.clear(); }

    // 0 if it isn't there.
    int find(const T& item) const {
        auto at = std::find(items.begin(), items.end(), item);
        return at == items.end() ? 0 : int(at - items.begin()) + 1;
    }

    auto begin() { return items.begin(); }
    auto end() { return items.end(); }
    auto begin() const { return items.begin(); }
    auto end() const { return items.end(); }

private:
    std::vector<T> items;
};

// The records of one kind, numbered from 1. Each keeps its address until the game is dropped.
template <class T>
class Records : public List<T*> {
public:
    T* add(std::unique_ptr<T> record) {
        List<T*>::add(record.get());
        owned.push_back(std::move(record));
        return owned.back().get();
    }

private:
    std::vector<std::unique_ptr<T>> owned;
};
