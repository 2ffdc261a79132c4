using Content.Art.Pieces;
using Content.Screens;
using Content.Tables;

namespace Content.Places;

/// <summary>Makes what is carried from place to place, each ware once for a scene.</summary>
public sealed class Wares(PieceArt pieces)
{
    private const float Size = 0.75f; // the pieces are made for signs as well

    private readonly Dictionary<WareRow, Ware> _made = [];

    public Ware this[WareRow row] => _made.TryGetValue(row, out var ware) ? ware : _made[row] = Make(row);

    private Ware Make(WareRow row)
    {
        var (kind, mesh) = (new ItemData { UniqueID = row.Name, Icon = row.Icon.Sprite }, pieces[row.Piece]);
        return new(kind, new(row.Name, one =>
        {
            var bounds = one.AddChild("Bounds");
            bounds.LocalScale = (mesh.High - mesh.Low) * Size;
            one.Add(new Item { ItemData = kind, Bounds = bounds });
            one.Add(new SpawnableItemBehavior());
            one.Add(new DespawnableItemBehavior());
            var look = one.AddChild("Look");
            look.LocalScale = new(Size);
            look.Add(new View(mesh));
        }), row.Room, row.Lean);
    }
}
