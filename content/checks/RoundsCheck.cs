using Content.Scenes;

namespace Content.Checks;

/// <summary>Nobody stands in Miss Marigold while she watches the helpers: neither on a mark nor where one waits at its edge.</summary>
internal static class RoundsCheck
{
    private const string Rounds = "rounds_";
    private const float Room = 1.6f; // metres: half a mark, and half of each of them

    public static void Look(Scenery scenery, Faults faults)
    {
        foreach (var place in scenery.Places.Where(static place => place.Name.StartsWith(Rounds, StringComparison.Ordinal)))
            foreach (var mark in scenery.Marks)
                if (mark.IsPainted && Vector2.Distance(new(place.X, place.Z), mark.At) < Room)
                    faults.Add(mark.Where, $"{place.Name} is where somebody stands there");
    }
}
