using Content.Art.Pieces;
using Content.Guests;
using Content.Tables;

namespace Content.Scenes;

/// <summary>What grows and lies about by itself: the wood around a scene, and what is strewn inside it.</summary>
public sealed class Wild(Scenery scene, Land land, PieceArt pieces)
{
    private const float Gangway = 0.8f; // metres from a tree to whatever else is solid: a horse gets through
    private const float RoomForCoins = 1.8f, RoomForAxe = 2.3f, RoomForGuests = 1.2f; // metres, with half a bush

    private readonly List<Vector2> _coins = [.. CoinSpots.In(scene).Select(static coins => Flattening.Flat(coins.At))];
    private readonly List<Vector2> _guests = [.. Queues(scene).Select(Flattening.Flat)];

    public Thing[] Grow() => [.. Strewn(), .. Wood()];

    /// <summary>Trees and bushes on the hills, so close that nobody sees an end of the world.</summary>
    private IEnumerable<Thing> Wood()
    {
        const float step = 3.3f;
        var random = new Random(11);
        Vector2 low = scene.Low - new Vector2(Land.Hills - 4), high = scene.High + new Vector2(Land.Hills - 4);
        for (var z = low.Y; z < high.Y; z += step)
            for (var x = low.X; x < high.X; x += step)
            {
                var p = new Vector2(x + random.NextSingle() * 0.8f * step, z + random.NextSingle() * 0.8f * step);
                var beyond = land.Beyond(p);
                var kind = random.NextSingle();
                var size = random.NextSingle();
                var yaw = random.Next(360);
                if (beyond < 1 || land.Worn(p) < 2.5f || beyond > 30 && kind < 0.4f) continue;
                var inSight = p.Y < scene.Low.Y && p.Y > scene.Low.Y - 12 || IsBeforeFord(p); // a tree would stand between camera and rider
                var grove = 0.5f + 0.5f * MathF.Sin(p.X * 0.13f + 2 * MathF.Sin(p.Y * 0.1f));
                var tree = scene.Trees[(int)((grove * 0.8f + kind * 0.2f) * 0.999f * scene.Trees.Length)];
                yield return new(inSight || kind > 0.86f ? "bush" : tree, p.X, p.Y, yaw, 0.85f + 0.45f * size, During.Always);
            }
    }

    /// <summary>Or as near to the camera as that while somebody wades there.</summary>
    private bool IsBeforeFord(Vector2 p)
    {
        const float Aside = 4, Behind = 8, Step = 2; // metres
        for (var x = -Aside; x <= Aside; x += Step)
            for (var z = 0f; z <= Behind; z += Step)
                if (land.IsFord(p + new Vector2(x, z))) return true;
        return false;
    }

    /// <summary>What the scene strews about, off the paths and away from everything else.</summary>
    private List<Thing> Strewn()
    {
        var random = new Random(4);
        List<Thing> strewn = [];
        foreach (var (piece, count, low, high) in scene.Strewn)
            for (var (left, tries) = (count, 0); left > 0 && tries < 40 * count; tries++)
            {
                var p = low + (high - low) * new Vector2(random.NextSingle(), random.NextSingle());
                var tree = scene.Trees.Contains(piece);
                if (!Free(p, tree ? 1.6f : 0.4f, strewn) || tree && Hides(p)) continue;
                var one = new Thing(piece, p.X, p.Y, random.Next(360), 0.8f + 0.4f * random.NextSingle(), During.Always);
                if (tree && scene.IsPlayed && scene.Things.Concat(strewn).Any(other => Gap(one, other) < Gangway)) continue;
                strewn.Add(one);
                left--;
            }
        strewn.RemoveAll(thing => LiesOnCoins(thing) || IsAmongGuests(thing) || LiesOnBareGround(thing) || KeepsAxeAway(thing)); // or others would move
        return strewn;
    }

    /// <summary>Metres between a tree and what is solid of something else.</summary>
    private float Gap(Thing tree, Thing other)
    {
        const float Far = 6; // metres between their middles, where nothing so wide stands
        if (!pieces.Has(other.Piece) || Vector2.Distance(tree.At, other.At) > Far) return Far;
        var seen = Vector3.Transform(tree.Position - other.Position, Angles.Turn(0, -other.Yaw, 0)) / other.Scale;
        var gap = Far;
        foreach (var solid in pieces.Solids(other.Piece))
        {
            var (away, half) = (Flattening.Flat(seen - solid.Center), Flattening.Flat(solid.Size) / 2);
            gap = MathF.Min(gap, solid.Kind == ShapeKind.Box ? Vector2.Max(Vector2.Abs(away) - half, default).Length() : away.Length() - half.X);
        }
        return gap * other.Scale - pieces.Solids(tree.Piece).Max(static trunk => trunk.Size.X) / 2 * tree.Scale;
    }

    private static IEnumerable<Vector3> Queues(Scenery scene) =>
        from row in PlaceRow.All
        where SceneryFile.NameOf(row.Scene) == scene.Name
        from spot in QueueSpots.Of(row.Kind)
        select scene.Place(row.Name).ToScene(QueueSpots.Front + spot);

    private bool LiesOnCoins(Thing thing) => _coins.Exists(coins => Vector2.Distance(coins, thing.At) < RoomForCoins);

    private bool IsAmongGuests(Thing thing) => _guests.Exists(guest => Vector2.Distance(guest, thing.At) < RoomForGuests);

    private bool LiesOnBareGround(Thing thing) => scene.Bare.Exists(bare => Vector2.Clamp(thing.At, bare.Low, bare.High) == thing.At);

    /// <summary>Whoever steps up to a thing to clear it away gets to it from all sides.</summary>
    private bool KeepsAxeAway(Thing bush) => PieceArt.Hurdles.Contains(bush.Piece)
        && scene.Things.Exists(thing => thing.Mission != null && Vector2.Distance(thing.At, bush.At) < RoomForAxe);

    private bool Free(Vector2 p, float room, List<Thing> strewn) => land.Worn(p) > room
        && !scene.Things.Concat(strewn).Any(thing => Vector2.Distance(thing.At, p) < room + 0.6f)
        && !scene.Places.Any(place => Vector2.Distance(place.At, p) < place.Width / 2 + room);

    /// <summary>Whether a tree there would stand between the camera and somebody on a path or at a place.</summary>
    private bool Hides(Vector2 p) => IsNearPath(p + new Vector2(0, 1.8f)) || IsNearPath(p + new Vector2(0, 3.4f)) || scene.Places.Any(place => Hides(p, place));

    private bool IsNearPath(Vector2 p) => land.Worn(p) < 0.6f;

    private static bool Hides(Vector2 p, Place place)
    {
        const float Crown = 1, Shadow = 3.5f; // metres that a tree hides to each side, and north of it
        var aside = MathF.Abs(p.X - place.X);
        var behind = place.Z - p.Y;
        return aside < place.Width / 2 + Crown && behind > 0 && behind < place.Depth / 2 + Shadow;
    }
}
