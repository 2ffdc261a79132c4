/*
 * Turns rows of the ware table into wares and keeps them by row, so that places which ask for the
 * same row share one kind and one template. The template holds a callback to Build, which puts a
 * piece together: bounds, effects, look, and the item component that the row's form calls for.
 */
using Content.Art.Effects;
using Content.Art.Pieces;
using Content.Interface;
using Content.Tables;

namespace Content.Places;

/// <summary>Makes what is carried from place to place, each ware once for a scene.</summary>
public sealed class Wares(PieceArt pieces)
{
    public const float BucketLiters = 10;

    private const float Size = 0.75f; // the pieces are made for signs as well

    private static readonly Vector3 Grip = new(0, -0.15f, 0);

    private readonly Dictionary<WareRow, Ware> _made = [];

    /// <summary>
    /// Made at the first request and stored in the same expression; later requests get that
    /// instance.
    /// </summary>
    public Ware this[WareRow row] => _made.TryGetValue(row, out var ware) ? ware : _made[row] = Make(row);

    /// <summary>For filters, which go by names alone.</summary>
    public static IEnumerable<ItemData> KindsOf(WareForm form) =>
        WareRow.All.Where(row => row.Form == form).Select(row => new ItemData { UniqueID = row.Name });

    private Ware Make(WareRow row)
    {
        var kind = new ItemData { UniqueID = row.Name, Icon = row.Icon.Sprite };
        var mesh = pieces[row.Piece];
        return new(kind, new(row.Name, one => Build(one, kind, mesh, row.Form)), row.Room, row.Lean);
    }

    private static void Build(SceneObject one, ItemData kind, Mesh mesh, WareForm form)
    {
        var bounds = one.AddChild("Bounds");
        // Scaled by Size like the look below, so both agree: a mesh 0.4 high gets bounds of 0.3.
        bounds.LocalScale = (mesh.High - mesh.Low) * Size;
        one.With(
            new SpawnableItemBehavior { AnimationPreset = new() { Vfx = EconomyEffects.Appearing } },
            new DespawnableItemBehavior { AnimationPreset = new() { Vfx = EconomyEffects.Vanishing } });
        var look = one.AddChild("Look").With(new View(mesh));
        look.LocalScale = new(Size);
        // A form without an arm of its own becomes a plain Item.
        one.Add(form switch
        {
            WareForm.Tool => new Tool { ItemData = kind, Bounds = bounds },
            WareForm.Water => new LiquidItem { ItemData = kind, Bounds = bounds, LiquidHolder = one.Add(Bucketful()) },
            _ => new Item { ItemData = kind, Bounds = bounds },
        });
        if (form == WareForm.Tool) one.Add(new ItemTakeableBehavior { TakeTransformPreset = new(look) { LocalPosition = Grip, Scale = new(Size) } });
    }

    /// <summary>
    /// A new holder for each piece, full at the start, so buckets share no water.
    /// </summary>
    private static LiquidHolder Bucketful() => new() { Type = LiquidType.Water, Capacity = BucketLiters, StartLiters = BucketLiters };
}
