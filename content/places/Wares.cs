using Content.Art.Pieces;
using Content.Screens;

namespace Content.Places;

/// <summary>Everything that is carried from place to place, by the names that scenes use.</summary>
public sealed class Wares(PieceArt pieces)
{
    private const float Size = 0.75f; // the pieces are made for signs as well

    private static readonly Dictionary<string, (string Piece, Icon Icon, int Room, float Lean)> Looks = new()
    {
        ["hay"] = ("small_bale", Icon.Hay, 10, 0), ["hay_bag"] = ("hay_bag", Icon.Hay, 8, 0), ["soap"] = ("soap_bucket", Icon.Soap, 6, 0),
        ["crisps"] = ("chips", Icon.Chips, 10, 50),
        ["lemonade"] = ("soda", Icon.Soda, 10, 0),
        ["paper"] = ("papers", Icon.Paper, 10, 0),
        ["saddle"] = ("saddle", Icon.Saddle, 10, 0),
    };

    private readonly Dictionary<string, Ware> _made = [];

    public static bool Has(string name) => Looks.ContainsKey(name);

    public static Sprite? PictureOf(string name) => Looks.TryGetValue(name, out var look) ? look.Icon.Sprite : null;

    public Ware this[string name] => _made.TryGetValue(name, out var ware) ? ware : _made[name] = Make(name);

    private Ware Make(string name)
    {
        var (piece, icon, room, lean) = Looks[name];
        var (kind, mesh) = (new ItemData { UniqueID = name, Icon = icon.Sprite }, pieces[piece]);
        return new(kind, new(name, one =>
        {
            var bounds = one.AddChild("Bounds");
            bounds.LocalScale = (mesh.High - mesh.Low) * Size;
            one.Add(new Item { ItemData = kind, Bounds = bounds });
            one.Add(new SpawnableItemBehavior());
            one.Add(new DespawnableItemBehavior());
            var look = one.AddChild("Look");
            look.LocalScale = new(Size);
            look.Add(new View(mesh));
        }), room, lean);
    }
}
