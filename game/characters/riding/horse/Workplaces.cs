namespace GameCore.Gameplay.AI;

/// <summary>
/// The ground that a resting horse leaves to others: where the player stops to work or has something to clear, where guests queue and helpers rest, and
/// what is a <see cref="Plot"/>.
/// </summary>
internal sealed class Workplaces
{
    private const float Berth = 2.6f; // metres: nearer than that it would be mounted by somebody who only came to pay
    private const float BesideThing = 3; // the same where the axe has something to do
    private const float Elbow = 1.2f, BesidePlot = 0.7f, Flank = 0.4f; // the latter for a moment

    private readonly World _world;
    private readonly List<SceneObject> _marks = [], _queues = [];
    private readonly int _forRider; // so many of the marks: on the others only guests' horses wait
    private readonly List<Plot> _plots;
    private readonly List<BreakableItem> _things;
    private readonly List<AssistantSpawner> _helpers;
    private readonly List<DoorsInteractable> _gates;

    public Workplaces(World world)
    {
        _world = world;
        foreach (var mark in world.All<GroundMark>())
            if (mark.Sign != GroundSign.Around) _marks.Add(mark.Object);
        foreach (var pile in world.All<IncomeHolder>()) _marks.Add(pile.Object);
        foreach (var pen in world.All<BreedingSpot>()) _marks.Add(pen.Object);
        foreach (var passage in world.All<Thoroughfare>()) _marks.Add(passage.Object);
        _forRider = _marks.Count;
        foreach (var road in world.All<SplineRoad>()) _marks.AddRange(road.Object.All<ActorSlot>().Select(static slot => slot.Object));
        foreach (var slot in world.All<ActorSlot>()) _queues.Add(slot.Object);
        _plots = world.All<Plot>();
        _things = world.All<BreakableItem>();
        _helpers = world.All<AssistantSpawner>();
        _gates = world.All<DoorsInteractable>();
    }

    /// <summary>Whether a horse there would hide a spot on which the player works, or reach him with its ring.</summary>
    public bool AreNear(Vector3 spot) => IsNearMark(spot, Berth) || IsNearThing(spot);

    /// <summary>Whether somebody there means one of them.</summary>
    public bool AreUnder(Vector3 spot) => IsNearMark(spot, NearMark.Covering);

    /// <summary>Whether the player means one of them there.</summary>
    public bool AreHis(Vector3 spot) => IsNearMark(spot, NearMark.Covering, _forRider);

    /// <summary>Whether one of them lies a few steps before who looks that way.</summary>
    public bool AreBefore(Vector3 spot, Vector3 forward)
    {
        const float FewSteps = 4, Aside = 0.9f; // metres
        foreach (var place in _marks)
            if (place.IsAlive() && place.IsActive && (place.Position - spot).WithY(0) is var way && way.Length() < FewSteps
                && Vector3.Dot(way, forward) is var ahead and > 0 && (way - forward * ahead).Length() < Aside) return true;
        return false;
    }

    /// <summary>Whether it would stand on one of them. Queues and plots count before anything stands there.</summary>
    /// <param name="spot">Where.</param>
    /// <param name="forMoment">Then it may use the ground around what is built there, but no flowers.</param>
    public bool AreAt(Vector3 spot, bool forMoment = false)
    {
        if (IsNearMark(spot, NearMark.Covering)) return true;
        foreach (var place in _queues)
            if (place.IsAlive() && Vector3.Distance(place.Position, spot) < Elbow) return true;
        return IsWhereHelperRests(spot) || IsNearPlot(spot, isRoom: false, forMoment ? Flank : BesidePlot, onlyBeds: forMoment) || IsBeforeAxe(spot);
    }

    /// <summary>Whether who waits in a queue would stand in it, be it only in its head or its tail.</summary>
    public bool AreWithin((Vector2 Tail, Vector2 Nose) horse)
    {
        const float Apart = 0.75f; // metres from its spine
        foreach (var place in _queues)
            if (place.IsAlive() && Segments.Distance(horse.Tail, horse.Nose, Flattening.Flat(place.Position)) < Apart) return true;
        return false;
    }

    /// <summary>Whether the leaf of a gate would swing through it there.</summary>
    public bool AreSwept(Vector3 spot)
    {
        const float Swing = 3.1f; // metres: a leaf, and half the horse
        foreach (var gate in _gates)
            if (gate.IsAlive() && gate.IsWorking && Vector3.Distance(gate.Object.Position, spot) < Swing) return true;
        return false;
    }

    /// <summary>Whether it would stand in a room full of them.</summary>
    public bool AreAround(Vector3 spot) => IsNearPlot(spot, isRoom: true);

    /// <summary>Whether its head would hang over flowers, a rug or a stump there.</summary>
    public bool AreBelow(Vector3 head) => IsNearPlot(head, isRoom: false, berth: 0);

    /// <summary>It would hide the player while he clears something, or stand between him and that.</summary>
    private bool IsBeforeAxe(Vector3 spot)
    {
        const float Lately = 2, Apart = 0.7f, Beside = 0.3f, Back = 1.4f, AtHand = 3; // seconds and metres
        if (_world.Find<Intent>() is not { IsOnFoot: true } rider || _world.Clock.Time - rider.SwungAt > Lately) return false;
        var (here, there) = (Flattening.Flat(rider.Here), Flattening.Flat(spot));
        if (_world.Views.Camera is { } camera && Flattening.Flat(camera.Object.Position - rider.Here) is var way)
        {
            way = Vector2.Normalize(way);
            if (Segments.Distance(here + way * Beside, here + way * Back, there) < Apart) return true;
        }
        return rider.Goal is { } goal && goal.IsAlive() && Flattening.Flat(goal.Position) is var work && Vector2.Distance(here, work) < AtHand
            && Segments.Distance(here, work, there) < Apart;
    }

    /// <summary>He may be out, but comes back, and would stand against its tail.</summary>
    private bool IsWhereHelperRests(Vector3 spot)
    {
        const float Length = 1.4f; // metres
        foreach (var helper in _helpers)
            if (helper.IsPlaced && helper.IsAlive() && Vector3.Distance(helper.Object.Position, spot) < Length) return true;
        return false;
    }

    private bool IsNearPlot(Vector3 spot, bool isRoom, float berth = BesidePlot, bool onlyBeds = false)
    {
        foreach (var plot in _plots)
            if (plot.IsRoom == isRoom && (plot.IsBed || !onlyBeds) && plot.IsWorking && plot.IsNear(spot, berth)) return true;
        return false;
    }

    private bool IsNearMark(Vector3 spot, float berth) => IsNearMark(spot, berth, _marks.Count);

    private bool IsNearMark(Vector3 spot, float berth, int among)
    {
        for (var i = 0; i < among; i++)
            if (_marks[i].IsAlive() && _marks[i].IsActive && Vector3.Distance(_marks[i].Position, spot) < berth) return true;
        return false;
    }

    /// <summary>Only what the player has been sent to counts.</summary>
    private bool IsNearThing(Vector3 spot)
    {
        foreach (var thing in _things)
            if (thing.IsAskedFor && thing.IsAlive() && !thing.IsDestroyed && Vector3.Distance(thing.Object.Position, spot) < BesideThing) return true;
        return false;
    }
}
