namespace Content.Places;

/// <summary>Holds things of one kind in rows, in sight of everybody.</summary>
public static class Shelf
{
    private const float Width = 0.34f, Depth = 0.34f;

    /// <param name="place">What it belongs to.</param>
    /// <param name="at">Its middle.</param>
    /// <param name="kind">What it holds.</param>
    /// <param name="room">How many things, and how many of them side by side.</param>
    public static ItemHolder Add(SceneObject place, Vector3 at, ItemData kind, (int Things, int InRow) room)
    {
        var shelf = place.AddChild("Shelf");
        shelf.LocalPosition = at;
        for (var i = 0; i < room.Things; i++)
        {
            var slot = shelf.AddChild("Slot");
            slot.LocalPosition = new(FromMiddle(i % room.InRow, room.InRow) * Width, 0, FromMiddle(i / room.InRow, room.Things / room.InRow) * Depth);
            slot.Add(new ItemSlot());
        }
        return shelf.Add(new ItemHolder { Filter = new(kind) });
    }

    private static float FromMiddle(int place, int of) => place - (of - 1) / 2f;
}
