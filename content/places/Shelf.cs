namespace Content.Places;

/// <summary>Holds things of one kind in rows, in sight of everybody.</summary>
public static class Shelf
{
    private const float Width = 0.34f, Depth = 0.34f;

    /// <param name="place">What it belongs to.</param>
    /// <param name="at">Its middle.</param>
    /// <param name="ware">What it holds.</param>
    /// <param name="rows">One behind the other.</param>
    public static ItemHolder Add(SceneObject place, Vector3 at, Ware ware, int rows = 2)
    {
        var shelf = place.AddChild("Shelf", at);
        var inRow = ware.Room / rows;
        for (var i = 0; i < ware.Room; i++)
        {
            var slot = shelf.AddChild("Slot", new(FromMiddle(i % inRow, inRow) * Width, 0, FromMiddle(i / inRow, rows) * Depth));
            slot.LocalRotation = Angles.Turn(-ware.Lean, 0, 0);
            slot.Add(new ItemSlot());
        }
        return shelf.Add(new ItemHolder { Filter = new(ware.Kind) });
    }

    /// <summary>What was brought there or made there still lies there after a journey, or when the game is started again. Sources fill up anyway.</summary>
    public static void Keep(ItemHolder shelf, Ware ware, string key) =>
        shelf.Object.Add(new KeepsItems { UniqueID = key, ItemPrefab = ware.Template, ItemHolder = shelf });

    private static float FromMiddle(int place, int of) => place - (of - 1) / 2f;
}
