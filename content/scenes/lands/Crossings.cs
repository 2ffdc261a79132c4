using Content.Art.Pieces;

namespace Content.Scenes;

/// <summary>
/// Where one can walk on a land, and how high: on all that is dry within its bounds, on stairs, on those bridges that stand by now, and through
/// fords, up to the far bank.
/// </summary>
internal sealed class Crossings(Land land, Scenery scenery) : Component
{
    private const float Feet = 0.4f; // metres: nobody stands half beside the planks

    private readonly List<Deck> _decks = [];
    private readonly Flight[] _flights = [.. scenery.Things.Where(static thing => thing.Piece == Terraces.Stairs).Select(static stairs => new Flight(stairs))];

    public bool IsWalkable(float x, float z)
    {
        var spot = new Vector2(x, z);
        if (IsOnDeck(spot, out _, Feet) || land.IsFord(spot)) return true;
        var isWithin = Vector2.Clamp(spot, scenery.Low, scenery.High) == spot;
        return isWithin && land.Bears(spot) && (!scenery.Relief.IsAtBrink(spot) || IsOnStairs(spot, out _));
    }

    public float Height(float x, float z)
    {
        var spot = new Vector2(x, z);
        return IsOnDeck(spot, out var height) || IsOnStairs(spot, out height) ? height : scenery.Relief.Height(spot) - land.Depth(spot);
    }

    public float Depth(float x, float z)
    {
        var spot = new Vector2(x, z);
        return IsOnDeck(spot, out _) || IsOnStairs(spot, out _) ? 0 : land.Depth(spot);
    }

    public string Surface(float x, float z)
    {
        var spot = new Vector2(x, z);
        if (IsOnDeck(spot, out _)) return "Wood";
        return IsOnStairs(spot, out _) ? "Stone" : land.Surface(spot);
    }

    private bool IsOnStairs(Vector2 spot, out float height)
    {
        foreach (var flight in _flights)
            if (flight.Carries(spot, out height)) return true;
        height = 0;
        return false;
    }

    private bool IsOnDeck(Vector2 spot, out float height, float edge = 0)
    {
        foreach (var deck in _decks)
            if (deck.Carries(spot, edge, out height)) return true;
        height = 0;
        return false;
    }

    private void Set(Deck deck, bool carries)
    {
        if (carries) _decks.Add(deck);
        else _decks.Remove(deck);
        if (IsWorking) World.Space.Ground?.Changed(deck.Middle, deck.Reach);
    }

    /// <summary>Carries for as long as its object is there.</summary>
    public sealed class Bridge(Deck deck) : Component
    {
        private Crossings? _crossings;

        protected override void OnEnabled()
        {
            _crossings = Object.FindAbove<Crossings>();
            _crossings?.Set(deck, carries: true);
        }

        protected override void OnDisabled() => _crossings?.Set(deck, carries: false);
    }
}
