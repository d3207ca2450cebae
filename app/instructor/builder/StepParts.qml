import QtQml.Models

/// Parts of a step, by their ids, for a Repeater: each keeps its delegate while it changes or moves, and others come and go.
ListModel {
    property var ids: []

    onIdsChanged: {
        for (let i = count - 1; i >= 0; --i) {
            if (!ids.includes(get(i).itemId))
                remove(i);
        }
        ids.forEach((id, place) => {
            let at = place;
            while (at < count && get(at).itemId !== id)
                ++at;
            if (at === count)
                insert(place, {itemId: id});
            else if (at !== place)
                move(at, place, 1);
        });
    }
}
