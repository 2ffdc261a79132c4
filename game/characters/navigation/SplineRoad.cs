/*
 * Keeps the places a visitor can be sent to and picks one that has room. OnCreated loads
 * Destinations into the map, and other code may add, remove or reprioritise entries later.
 * CanCreate and GetRandomDestination both rebuild the shared list of available places first, so an
 * answer holds only for the moment it was asked.
 */
namespace GameCore.Gameplay.AI.Navigation;

/// <summary>Where visitors on horseback can go from here. Places open and close while the game runs.</summary>
public sealed class SplineRoad : Component
{
    private readonly OrderedDictionary<ActorInteractablePlace, SplineDestination> _destinationMap = [];
    private readonly List<SplineDestination> _availableDestinations = [];
    private UniqueRandomGenerator _randomGenerator = null!;

    public IReadOnlyList<SplineDestination> Destinations { get; init; } = [];

    /// <summary>Whether any place has room.</summary>
    public bool CanCreate
    {
        get
        {
            UpdateState();
            return _availableDestinations.Count > 0;
        }
    }

    /// <summary>One of those that have room, and not always the same.</summary>
    public SplineDestination? GetRandomDestination()
    {
        UpdateState();
        return _availableDestinations.Count == 0 ? null : _availableDestinations[_randomGenerator.GetUniqueRandom()];
    }

    /// <summary>
    /// A place already in the map keeps its first destination; the second is dropped silently.
    /// </summary>
    public void AddSplineDestination(ActorInteractablePlace place, SplineDestination destination) => _destinationMap.TryAdd(place, destination);

    public bool RemoveSplineDestination(ActorInteractablePlace place) => _destinationMap.Remove(place);

    public void ChangeSplineDestinationPriority(ActorInteractablePlace place, int priority)
    {
        if (_destinationMap.TryGetValue(place, out var destination)) destination.Priority = priority;
    }

    protected override void OnCreated()
    {
        // Starts with an empty range, which UpdateState replaces before a number is drawn.
        _randomGenerator = new(0, -1, World.Chance);
        foreach (var destination in Destinations) AddSplineDestination(destination.Place, destination);
    }

    private void UpdateState()
    {
        _availableDestinations.Clear();
        foreach (var (place, destination) in _destinationMap)
        {
            if (!place.IsActiveAndEnabled || !place.TryGetFreeSlot(out _)) continue;
            // Walks back from the end past larger priorities, so equal ones keep the map's order:
            // 2, 1, 2 becomes 1, 2, 2.
            var index = _availableDestinations.Count;
            while (index > 0 && _availableDestinations[index - 1].Priority > destination.Priority) index--;
            _availableDestinations.Insert(index, destination);
        }
        // The range must follow the list, since the number drawn is used as an index into it.
        _randomGenerator.SetRange(0, _availableDestinations.Count - 1);
    }
}
