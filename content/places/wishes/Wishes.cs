using Content.Art.Effects;
using Content.Scenes;
using Content.Tables;

namespace Content.Places;

/// <summary>Who keeps the wishes of all guests in a scene, and the colour in which those of one place are shown.</summary>
internal sealed record Wishes(CentralRequestManager Requests, Color Color)
{
    private const float Ring = 2.3f; // metres
    private const int OverMission = 1; // which only shows a line of its own until the story is over

    private static readonly Color[] Colors = [Color.Hex(0xFF6FA5), Color.Hex(0x4FC3F7), Color.Hex(0xFFA62B), Color.Hex(0xB57BFF), Color.Hex(0x5ED17A)];

    /// <summary>For all places of a scene at which guests choose.</summary>
    public static Dictionary<PlaceRow, Wishes> In(SceneInMaking scene, SceneObject root, Wares wares)
    {
        PlaceRow[] places = [.. PlaceRow.All.Where(place => place.Scene == scene.Level && place.Wares.Length > 1)];
        if (places.Length == 0) return [];
        var home = root.AddChild("Wishes");
        var kinds = places.SelectMany(place => place.Wares).Distinct().Select(ware => (ware, wares[ware].Kind)).ToArray();
        var areas = home.Add(new ItemDataAreaManager { Bindings = [.. kinds.Select(one => Bind(home, SourceOf(one.ware, scene), one.Kind))] });
        var requests = home.Add(new CentralRequestManager { AreaManagers = [areas] });
        scene.Links.Add(() =>
        {
            foreach (var (ware, kind) in kinds) Lead(home, root, kind, requests);
        });
        return places.Index().ToDictionary(one => one.Item, one => new Wishes(requests, Colors[one.Index % Colors.Length]));
    }

    /// <summary>A ring on the ground and lights that rise from it, until its object is switched off.</summary>
    public static ParticlesColorSetter Glow(SceneObject spot)
    {
        spot.Add(new GroundMark { Sign = GroundSign.Around, Size = new(Ring) });
        spot.Add(new ParticleEmitter(EffectArt.LookOf("wished")));
        return spot.Add(new ParticlesColorSetter());
    }

    private static Mark SourceOf(WareRow ware, SceneInMaking scene) =>
        scene.Scenery.Marks.Find(mark => mark.Kind == MarkKind.Take && mark.What == ware.Name)
        ?? throw new FormatException($"{scene.Scenery.Name}.txt has no place from which {ware.Name} could be fetched");

    private static ItemDataAreaBinding Bind(SceneObject home, Mark source, ItemData kind)
    {
        var spot = home.AddChild(kind.UniqueID, source.Position);
        return spot.Add(new ItemDataAreaBinding { ItemData = kind, Area = spot.Add(new InteractableArea()), ColorSetter = Glow(spot) });
    }

    /// <summary>From wherever the player takes such things.</summary>
    private static void Lead(SceneObject home, SceneObject root, ItemData kind, CentralRequestManager requests)
    {
        ItemFilter ware = new(kind);
        foreach (var source in root.All<ItemTransferMediator>().Where(one => one.Supplies(ware)))
            home.Add(new ItemPickupPathRequest
            {
                PathId = $"{kind.UniqueID} for a guest", PathPriority = OverMission, SourceMediator = source, CentralRequestManager = requests,
            });
    }
}
