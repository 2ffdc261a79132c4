using System.Numerics;

namespace Engine;

/// <summary>Where things are: the ground, what is solid, what overlaps, who moves, and the ways between.</summary>
public sealed partial class Space
{
    private readonly World _world;
    private readonly ColliderGrid _solids = new(), _triggers = new();
    private readonly List<Collider> _moved = [], _near = [];
    private readonly StepList<IMover> _movers = new();
    private readonly Overlaps _overlaps;
    private int _lastNumber;

    internal Space(World world)
    {
        _world = world;
        _overlaps = new Overlaps(_triggers);
        Ways = new Ways(this);
        Crowd = new Crowd(this);
        world.Frame.On(Phase.Movement, Move);
        world.Frame.On(Phase.Overlaps, Overlap);
    }

    /// <summary>The free ground, and the ways over it.</summary>
    public Ways Ways { get; }

    internal Crowd Crowd { get; }

    /// <summary>The ground of the scene in play, if it has one.</summary>
    public Ground? Ground
    {
        get;
        internal set
        {
            field = value;
            Ways.Renew();
            if (value != null) _triggers.Expect(value.Low - Vector2.One, value.High + Vector2.One); // who stands at its edge reaches beyond
        }
    }

    public float HeightAt(Vector3 point) => Ground?.Height(point.X, point.Z) ?? 0;

    /// <summary>Fills a list with all others who walk or stand within reach.</summary>
    public void FindNeighbours(SceneObject of, float reach, List<Neighbour> found) => Crowd.FindNeighbours(of, reach, found);

    internal void Join(Collider one)
    {
        one.Number = ++_lastNumber;
        Moved(one);
    }

    internal void Leave(Collider one)
    {
        if (one is Trigger trigger)
        {
            _triggers.Remove(one);
            _overlaps.Leave(trigger);
        }
        else
        {
            _solids.Remove(one);
            Ways.Clear((Obstacle)one);
        }
    }

    internal void Moved(Collider one)
    {
        if (one.IsMoved) return;
        one.IsMoved = true;
        _moved.Add(one);
    }

    internal void Join(IMover one) => _movers.Add(one);

    internal void Leave(IMover one) => _movers.Remove(one);

    /// <summary>Takes in all moves since the last time.</summary>
    internal void Refresh()
    {
        foreach (var one in _moved)
        {
            one.IsMoved = false;
            if (!one.IsWorking) continue;
            one.Form = Form.Of(one.Shape, one.Object.Matrix);
            if (one is Trigger trigger)
            {
                _triggers.Place(one);
                _overlaps.Check(trigger);
            }
            else
            {
                _solids.Place(one);
                Ways.Fill((Obstacle)one);
            }
        }
        _moved.Clear();
    }

    private void Move()
    {
        var seconds = _world.Clock.Delta;
        if (seconds <= 0) return;
        var count = _movers.Begin();
        if (count > 0) Crowd.Look(seconds);
        for (var i = count; i > 0; i--)
        {
            if (_movers.Next() is not { } one) continue;
            try { one.Move(seconds); }
            catch (Exception error) { ((Component)one).Report(error); }
        }
        _movers.Finish();
    }

    private void Overlap()
    {
        Refresh();
        _overlaps.Step();
    }
}
