namespace Content.Plays;

/// <summary>How long a guest who pays has stood at the front of a place at most, without being served to the end.</summary>
internal sealed class LongestWait
{
    private readonly Dictionary<ActorInteractablePlace, (object? Guest, double Since)> _fronts = [];
    private Scene? _scene;
    private List<ActorInteractablePlace> _places = [];

    public double Seconds { get; private set; }

    public string Place { get; private set; } = "";

    /// <summary>In each frame.</summary>
    public void Note(World world)
    {
        if (world.Scenes.Current != _scene)
        {
            _scene = world.Scenes.Current;
            _fronts.Clear();
            _places = world.All<ActorInteractablePlace>().FindAll(static place => place.Object.FindBelow<AddIncomeInteractionBehavior>() != null);
        }
        var now = world.Clock.RealTime;
        foreach (var place in _places)
        {
            if (!_fronts.TryGetValue(place, out var front) || front.Guest != place.InteractingEntity) _fronts[place] = front = (place.InteractingEntity, now);
            if (front.Guest == null || now - front.Since <= Seconds) continue;
            Seconds = now - front.Since;
            Place = place.Object.Name;
        }
    }
}
