using Content.Tables;

namespace Content.Scenes;

/// <summary>A scene as its text file tells it.</summary>
public sealed class Scenery(string name)
{
    private const float Before = 1.4f; // metres

    public readonly string Name = name;
    public readonly List<Thing> Things = [];
    public readonly List<Place> Places = [];
    public readonly List<Mark> Marks = [];
    public readonly List<Stroke> Strokes = [];
    public readonly List<Ride> Rides = [];
    public readonly List<Strewing> Strewn = [];
    public readonly List<(Vector2 Low, Vector2 High)> Bare = []; // where nothing of that may lie
    public readonly Dictionary<Place, float> Waking = []; // how many metres around it a place wakes, if more than itself
    public readonly Relief Relief = new();
    public readonly Dictionary<string, string> Mentions = []; // of each piece the first, as file and line
    public string[] Trees = []; // of the wood around
    public float Tone; // of the meadow: below 0 darker and cooler
    public Vector2 Low, High; // corners of the flat part, which hills surround
    public (Vector2 Low, Vector2 High)? Sleeping; // corners of what sleeps until the player has been there
    public string Air = "seeds"; // the effect that drifts through every picture
    public string? Weeds; // the piece that all things to clear lie in, where they do not go by their level
    public float Plain; // metres beyond them before the hills begin
    public Vector2 Start; // of a rider who comes from nowhere

    public Vector3 StartPosition => Relief.OnGround(Start);

    public bool Sleeps => Sleeping != null;

    /// <summary>Or it is only seen in pictures.</summary>
    public bool IsPlayed => Marks.Count > 0;

    /// <summary>A spot by its name.</summary>
    public Place Place(string name) => Places.Find(place => place.Name == name) ?? throw new KeyNotFoundException($"{Name} has no place {name}.");

    /// <summary>The area of a kind at a place; the first one, if there are several.</summary>
    public Mark Mark(string place, MarkKind kind) =>
        Marks.Find(mark => mark.Place.Name == place && mark.Kind == kind) ?? throw new KeyNotFoundException($"{Name} has no {place}.{kind.Word}.");

    /// <summary>Where the camera flies when a mission leads to this area, if not right there.</summary>
    public Vector3? FlightGoalOver(Mark area) => Marks.Find(mark => mark.Place == area.Place && mark is { Kind: MarkKind.Spot, What: "look" })?.Position;

    /// <summary>Those that one meets there.</summary>
    public IEnumerable<Thing> HorsesAt(Place place) => Things.Where(thing => thing.Place == place && thing.Piece == SceneryStage.Horse);

    /// <summary>What one is sent to an area to see: the horses there, and what it lies right before.</summary>
    public IEnumerable<Thing> FoundAt(Mark area) => Things.Where(thing => thing.Place == area.Place
        && (thing.Piece == SceneryStage.Horse || Vector3.Distance(thing.Position, area.Position) < Before));

    /// <summary>What happens at a place.</summary>
    public IEnumerable<Mission> Missions(Place place) => Marks.Where(mark => mark.Place == place).SelectMany(mark => mark.Missions)
        .Concat(Things.Where(thing => thing.Place == place).Select(thing => thing.Mission).OfType<Mission>());

    public Stroke[] StrokesOf(string ground) => [.. Strokes.Where(stroke => stroke.Ground == ground)];
}
