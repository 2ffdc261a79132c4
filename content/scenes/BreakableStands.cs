using Content.Art;
using Content.Sounds;
using Content.Tables;
using Content.Templates;

namespace Content.Scenes;

/// <summary>Puts up what the player clears away: one group for each mission, and its things where the scenery has them.</summary>
public sealed class BreakableStands(Kit kit, GameSounds sounds, GameResourcesConfig currencies)
{
    private const string Grove = "grove"; // the place in a plan whose trees grow back
    private const int LevelsOfWeed = 6; // that share a kind of weed
    private const int MostPieces = 6; // in which a drop flies
    private const int StillWhole = 51; // percent of its health
    private const float Fringe = 0.3f; // metres of weeds around a thing
    private const string Cage = "cage", ForLater = "weeds_for_later"; // the latter blooms, so that nobody takes it for what he may clear now
    private const float Sunk = 0.03f, OverCage = 2.6f;
    private const float OverThing = 0.5f, LowestSign = 1.1f, HighestSign = 2.1f; // metres: where it tells how much is left of it
    private const float Snug = 0.6f, Tall = 1.3f; // metres: the arrow hovers over low things, and before the crowns of high ones

    private readonly IReadOnlyDictionary<string, Stuff> _stuffs = Stuff.All(sounds, kit.Effects);
    private readonly Dictionary<(string, int), BreakableItemData> _kinds = [];
    private readonly Template _crumbles = kit.Effects["crumble"];

    public static bool IsBreakable(Thing thing) => (thing.Mission != null || IsGrove(thing)) && BreakableTable.All.ContainsKey(thing.Piece);

    public void Build(Scenery scenery, SceneObject zone)
    {
        foreach (var group in HeapLevels.HeapsOf(scenery))
        {
            var id = group.Key?.Id ?? RecordKeys.Grove(scenery.Name);
            var level = HeapLevels.Of(group);
            var isForLater = HeapLevels.IsForLater(group);
            var stand = zone.AddChild(group.Key?.Name ?? Grove);
            stand.Add(new Cluster());
            var heap = stand.Add(new BreakableGroup { GroupData = new(id), IsRestored = group.Key == null });
            if (group.Key is { IsPayment: false, Stars: > 0 } mission) stand.Add(new CollectStarsMonoCommand(heap, mission.Stars));
            foreach (var (number, thing) in group.Index())
            {
                var isOvergrown = scenery.Sleeps && BreakableTable.All[thing.Piece].Blows > 1; // what one blow parts was put up a moment ago
                var weeds = isOvergrown ? scenery.Weeds ?? WeedsAt(level) : null;
                Stand(thing, RecordKeys.Breakable(id, number), level, PoseOf(thing, number, group), weeds, isForLater, stand);
            }
            if (isForLater) stand.Add(new InItsTurn { Level = level });
        }
    }

    private static bool IsGrove(Thing thing) => thing.Place?.Name == Grove;

    private HeapPose PoseOf(Thing thing, int number, IEnumerable<Thing> heap) =>
        HeapPose.Of(thing, number, heap, kit.Pieces.ShapesOf(thing.Piece), Footing(kit.Pieces[thing.Piece]).Size);

    private void Stand(Thing thing, string id, int level, HeapPose pose, string? weeds, bool isForLater, SceneObject under)
    {
        var one = thing.AddTo(under, thing.Piece);
        one.LocalScale = new(thing.Scale);
        var pivot = one.AddChild("Look");
        var solid = one.AddChild("Solid");
        foreach (var shape in kit.Pieces.Walls(thing.Piece)) solid.Add(new Obstacle { Shape = shape });
        var mesh = kit.Pieces[thing.Piece];
        one.Add(new PointerClearance(thing.Piece == Cage ? OverCage : Math.Clamp(mesh.High.Y * thing.Scale, Snug, Tall) - Snug)); // nor hides who is in a cage
        var posed = pivot.AddChild("Pose", new(0, -Sunk, 0), pose.Tilt);
        posed.LocalScale = new(pose.Size);
        var view = posed.Add(new View(kit.Pieces[pose.Shape]) { ShadesGround = true });
        var growth = weeds == null ? null : AddWeeds(pivot, Footing(mesh).Size * pose.Size, mesh.High.Y * pose.Size, weeds);
        var creepers = growth == null || !isForLater ? null : AddWeeds(pivot, Footing(mesh).Size * pose.Size, mesh.High.Y * pose.Size, ForLater);
        one.Add(new BreakableItem
        {
            SignOfLater = creepers,
            SignOfNow = growth,
            UniqueID = id,
            Data = Kind(thing.Piece, pose.Shape, level),
            HandlePositionType = HandlePositionType.Center,
            Renderers = [view],
            ShakePivot = pivot,
            Colliders = solid,
            Trigger = one.Add(new Trigger { Layer = BreakableLayers.Item, Mask = 0, Shape = Around(mesh) }),
            Highlighter = one.Add(new HighlightPlayer { HighlightEffect = posed.Add(new Highlight()), FailHitProfile = new() { Flash = Color.Hex(0xE0604C) } }),
            UIHeight = Math.Clamp(mesh.High.Y * thing.Scale + OverThing, LowestSign, HighestSign),
            UITemplate = HitWords.Signs,
            DamageTextTemplate = HitWords.Damage,
            CriticalDamageTextTemplate = HitWords.Critical,
        });
    }

    /// <summary>What takes a better tool has lain there for longer, among worse weeds.</summary>
    private static string WeedsAt(int level) => $"weeds_{Math.Min(1 + level / LevelsOfWeed, 3)}";

    private SceneObject AddWeeds(SceneObject pivot, Vector2 footprint, float height, string piece)
    {
        var weeds = pivot.AddChild(piece);
        var mesh = kit.Pieces[piece];
        weeds.LocalScale = new(Spread(footprint.X, mesh.High.X), MathF.Min(height / mesh.High.Y, 1), Spread(footprint.Y, mesh.High.Z));
        weeds.Add(new View(mesh) { CastsShadow = false });
        return weeds;
    }

    /// <summary>Leaves around a boulder are no longer than others: they would reach through the next wall.</summary>
    private static float Spread(float width, float reach) => MathF.Max(MathF.Min(width, (width / 2 + Fringe) / reach), 0.5f);

    private static Shape Around(Mesh mesh)
    {
        var (size, middle) = Footing(mesh);
        return Shape.Box(new(size.X, 1.2f, size.Y), new(middle.X, 0.6f, middle.Y));
    }

    /// <summary>What stands above arm's length does not make a thing wider.</summary>
    private static (Vector2 Size, Vector2 Middle) Footing(Mesh mesh)
    {
        var (low, high) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        foreach (ref readonly var vertex in mesh.Vertices.AsSpan())
        {
            if (vertex.Position.Y > 1) continue;
            var spot = Flattening.Flat(vertex.Position);
            (low, high) = (Vector2.Min(low, spot), Vector2.Max(high, spot));
        }
        return (high - low, (low + high) / 2);
    }

    private BreakableItemData Kind(string look, string shape, int level)
    {
        if (_kinds.TryGetValue((shape, level), out var known)) return known;
        var kind = BreakableTable.All[look];
        var stuff = _stuffs[kind.Stuff];
        return _kinds[(shape, level)] = new()
        {
            Name = look,
            Level = kind.Level,
            Health = kind.Blows * ToolTable.BlowAt(level),
            DestructionSequenceData = new([new(kit.Pieces[shape], StillWhole, 100), new(kit.Pieces.Hurt(shape), 0, StillWhole - 1)]),
            Resources = [.. Loot(kind)],
            HitSounds = [stuff.Hit],
            FailHitSounds = [stuff.Fail],
            DestroySounds = [stuff.Destroy],
            HitVFX = stuff.Chips,
            ChangeStateVFX = _crumbles,
            DestroyVFX = stuff.Burst,
        };
    }

    /// <summary>Some of it falls out when the thing gives way, and the rest when it breaks.</summary>
    private IEnumerable<StageItemsRequest> Loot(BreakableKind kind)
    {
        (CurrencyType, int)[] drops = [(CurrencyType.Money, kind.Money), (CurrencyType.Wood, kind.Wood), (CurrencyType.Plank, kind.Planks)];
        foreach (var (type, amount) in drops)
        {
            if (amount == 0) continue;
            var count = Enumerable.Range(1, MostPieces).Last(count => amount % count == 0);
            if (count > 1) yield return Drop(0, count / 2);
            yield return Drop(1, count - count / 2);

            StageItemsRequest Drop(int stage, int pieces) =>
                new(stage, new(currencies.GetResourceData(type)!, new() { Count = pieces, IncomePerItem = amount / count }));
        }
    }
}
