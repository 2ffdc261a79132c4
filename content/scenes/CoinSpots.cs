using Content.Tables;

namespace Content.Scenes;

/// <summary>Where the coins of guests lie until the rider picks them up. Nothing else may grow or stand there.</summary>
public static class CoinSpots
{
    /// <summary>As seen from it.</summary>
    public static readonly Vector3 BeforeChest = new(0, 0, 0.8f);

    /// <param name="kind">Of a place at which guests pay.</param>
    /// <param name="side">Some have them on the side on which goods are brought: to the right, if it is above 0.</param>
    /// <returns>As seen from the place.</returns>
    public static Vector3 Of(PlaceKind kind, float side = 0) => kind switch
    {
        PlaceKind.Till => new(-2.05f, 0, -1.5f),
        PlaceKind.Stand => new(-2, 0, 1.5f),
        PlaceKind.BowStand => new(-0.75f, 0, 4.6f), // within reach of who ties them
        PlaceKind.Shop => new(-2.95f, 0, 0.9f),
        PlaceKind.Washroom => new(-2.1f, 0, 2.1f),
        PlaceKind.WashingPlace => new(3.2f, 0, 0.2f),
        PlaceKind.Feeder => new(MathF.Sign(side) * 2.2f, 0, -1.9f),
        PlaceKind.FruitBar => new(MathF.Sign(side) * 2.8f, 0, -1.9f), // its parasol hides more
        PlaceKind.Trough => new(MathF.Sign(side) * 1.2f, 0, -1.6f),
        PlaceKind.ShoeingPlace or PlaceKind.HairSalon or PlaceKind.WarmPool or PlaceKind.SunTerrace => new(MathF.Sign(side) * 3.4f, 0, 1.9f),
        _ => throw new FormatException($"{nameof(CoinSpots)}.cs does not say where the coins lie that guests leave at a {kind}"),
    };

    /// <summary>All of a scene.</summary>
    public static IEnumerable<CoinSpot> In(Scenery scenery)
    {
        foreach (var row in PlaceRow.Earning.Where(row => SceneryFile.NameOf(row.Scene) == scenery.Name))
        {
            var place = scenery.Place(row.Name);
            var marks = scenery.Marks.FindAll(mark => mark.Place == place && mark.IsUsed);
            var side = marks.Find(static mark => mark.Kind == MarkKind.Drop)?.FromPlace.X ?? 0;
            yield return new(place, place.ToScene(Of(row.Kind, side)), marks.Min(static mark => mark.During.After));
        }
        foreach (var chest in scenery.Things.Where(static thing => thing.Piece == "chest"))
            if (chest.Place is { } place) yield return new(place, place.ToScene(BeforeChest), chest.During.After);
    }
}

/// <summary>One of them.</summary>
/// <param name="Place">To which they belong.</param>
/// <param name="At">On the ground of the scene.</param>
/// <param name="Since">The mission with which the first ones may lie there.</param>
public readonly record struct CoinSpot(Place Place, Vector3 At, int Since);
