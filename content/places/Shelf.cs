namespace Content.Places;

/// <summary>Holds things of one kind in rows, in sight of everybody.</summary>
public static class Shelf
{
    private const int InRow = 5;
    private const float Width = 0.28f, Depth = 0.26f;

    public static ItemHolder Add(SceneObject place, Vector3 at, ItemData kind, int room)
    {
        var shelf = place.AddChild("Shelf");
        shelf.LocalPosition = at;
        for (var i = 0; i < room; i++)
        {
            var slot = shelf.AddChild("Slot");
            slot.LocalPosition = new((i % InRow - (InRow - 1) / 2f) * Width, 0, i / InRow * Depth);
            slot.Add(new ItemSlot());
        }
        return shelf.Add(new ItemHolder { Filter = new(kind) });
    }
}
