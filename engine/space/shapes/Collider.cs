namespace Engine;

/// <summary>A shape in the world that rays and queries find. It costs something only when it moves.</summary>
public abstract class Collider : Component
{
    private Action? _onMoved;

    public Shape Shape
    {
        get;
        set
        {
            field = value;
            if (IsWorking) World.Space.Moved(this);
        }
    } = Shape.Box(1, 1, 1);

    /// <summary>The layers it is on.</summary>
    public uint Layer { get; set; }

    /// <summary>What it is made of, for footsteps and the like.</summary>
    public string Surface { get; init; } = "";

    /// <summary>Where it stands since its last move was taken in.</summary>
    internal Form Form;

    internal CellRange Cells = CellRange.None;
    internal bool IsMoved;
    internal int LastQuery;

    /// <summary>Grows with each one that joins: the order among equals.</summary>
    internal int Number;

    protected override void OnEnabled()
    {
        Object.Moving += _onMoved ??= () => World.Space.Moved(this);
        World.Space.Join(this);
    }

    protected override void OnDisabled()
    {
        Object.Moving -= _onMoved;
        World.Space.Leave(this);
    }
}
