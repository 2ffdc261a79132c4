using Content.Art.Pieces;

namespace Content.Places;

/// <summary>Everything that is carried from place to place, by the names that scenes use.</summary>
public sealed class Wares(PieceArt pieces)
{
    private static readonly Dictionary<string, string> Pieces = new()
    {
        ["hay"] = "hay", ["crisps"] = "chips", ["lemonade"] = "soda", ["saddle"] = "saddle", ["paper"] = "papers", ["soap"] = "soap_bucket",
        ["hay_bag"] = "hay_bag",
    };

    private readonly Dictionary<string, Ware> _made = [];

    public bool Has(string name) => Pieces.ContainsKey(name);

    public Ware this[string name] => _made.TryGetValue(name, out var ware) ? ware : _made[name] = Make(name);

    private Ware Make(string name)
    {
        var (kind, mesh) = (new ItemData { UniqueID = name }, pieces[Pieces[name]]);
        return new(kind, new(name, one =>
        {
            var bounds = one.AddChild("Bounds");
            bounds.LocalScale = mesh.High - mesh.Low;
            one.Add(new Item { ItemData = kind, Bounds = bounds });
            one.Add(new SpawnableItemBehavior());
            one.Add(new DespawnableItemBehavior());
            one.Add(new View(mesh));
        }));
    }
}
