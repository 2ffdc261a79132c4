using Content.Tables;

namespace Content.Guests;

/// <summary>Where guests on foot stand in line. Nothing may grow or stand there.</summary>
public static class QueueSpots
{
    private const float Behind = 0.85f, Aside = 0.7f; // metres: each one is seen past the one who stands behind him
    private const float Abreast = 0.8f; // metres

    /// <summary>Whoever is served, as seen from the place.</summary>
    public static readonly Vector3 Front = new(0, 0, 1.6f);

    /// <summary>How many may stand before a place; none where nobody comes on foot.</summary>
    public static int Length(PlaceKind kind) => kind switch
    {
        PlaceKind.Till => 5,
        PlaceKind.Stand or PlaceKind.Shop or PlaceKind.Washroom => 3,
        _ => 0,
    };

    /// <summary>As seen from the front. Before a row of doors they wait along its wall, so that the way past it stays free.</summary>
    public static Vector3[] Of(PlaceKind kind) =>
        kind == PlaceKind.Washroom ? [.. Enumerable.Range(0, Length(kind)).Select(static index => new Vector3(index * Abreast, 0, 0))] : Line(Length(kind));

    /// <summary>One behind the other, away from the place and off its coins.</summary>
    public static Vector3[] Line(int length) => [.. Enumerable.Range(0, length).Select(static index => new Vector3(index % 2 * Aside, 0, index * Behind))];
}
