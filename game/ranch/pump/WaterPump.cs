/*
 * Fills the troughs of built pipes while somebody is in the area. Entering starts Pump, which
 * picks a trough in each frame, counts up the working time and has Send launch a ball once a load
 * is done. Roll then moves that ball along its pipe and, at the end, adds the liters and raises
 * OnCompletePump. The list _balls joins the two halves: FindEmptiest counts what is in it as water
 * already given. OnDisabled undoes the connections and drops the balls under way without adding
 * their water.
 */
namespace GameCore.Gameplay.Interactable;

/// <summary>
/// Sends balls of water through its pipes, each to the emptiest trough, for as long as somebody stands there. Without a working pump
/// the troughs never run dry.
/// </summary>
public sealed class WaterPump : Component, IWaterPump
{
    private readonly List<Ball> _balls = [];
    private IPoolService _poolService = null!;
    private Routine _pumpRoutine;
    private IEnumerable<Wait>? _pump;
    private Tween _rocking;

    public required string UniqueID { get; init; }
    public required IReadOnlyList<PipeConnection> Connections { get; init; }
    public required Template WaterPrefab { get; init; }
    public float PerPumpLiters { get; init; } = 10;

    /// <summary>Seconds of work for each ball.</summary>
    public float PerPumpDuration { get; init; } = 2;

    public required InteractableArea InteractableArea { get; init; }
    public InteractionProgressBarWUI? ProgressBar { get; init; }
    public required SceneObject SiphonHandle { get; init; }

    /// <summary>By how many degrees the handle rocks, if that is no part of the work itself.</summary>
    public Vector3 SiphonHandleRotation { get; init; }

    public float SiphonHandleDuration { get; init; } = 0.5f;

    /// <summary>Is switched on for as long as the handle moves.</summary>
    public BaseEvent? Work { get; init; }

    /// <summary>Some trough has room, counting what is on its way there.</summary>
    public bool HasWork => FindEmptiest() != null;

    public bool IsPumping { get; private set; }

    public event Action? OnCompletePump;

    private Spares<Ball> SpareBalls => field ??= new(() => new(this));

    protected override void OnStarted() => ProgressBar?.HideImmediately();

    protected override void OnEnabled()
    {
        foreach (var connection in Connections)
        {
            connection.Place.OnPlaced += Connect;
            connection.Place.OnPlacedImmediately += Connect;
        }
        // Covers the places that were built before this was enabled; Connect reads neither
        // argument.
        Connect(this, default);
        InteractableArea.OnAreaEnter += Enter;
        InteractableArea.OnAreaExit += Leave;
    }

    protected override void OnDisabled()
    {
        InteractableArea.OnAreaEnter -= Enter;
        InteractableArea.OnAreaExit -= Leave;
        Rest();
        while (_balls.Count > 0) Drop(_balls[^1]);
        foreach (var connection in Connections)
        {
            connection.Place.OnPlaced -= Connect;
            connection.Place.OnPlacedImmediately -= Connect;
            connection.LiquidHolder.Infinity = true;
            connection.Pipe.Active = false;
        }
    }

    /// <summary>
    /// Goes through all connections whichever place has called, so running it again only sets the
    /// same values once more.
    /// </summary>
    private void Connect(object sender, PlaceBuilderEventArgs args)
    {
        foreach (var connection in Connections)
            if (connection.Place.IsPlaced)
            {
                connection.LiquidHolder.Infinity = false;
                connection.Pipe.Active = true;
            }
    }

    /// <summary>
    /// Each arrival, even beside somebody already there, starts the load from zero: Rest stops the
    /// run, and the new one begins with worked at 0.
    /// </summary>
    private void Enter(IInteractionEntity entity)
    {
        Rest();
        ProgressBar?.ResetFill();
        World.Routines.Replace(ref _pumpRoutine, _pump ??= Pump(), Object);
    }

    private void Leave(IInteractionEntity entity)
    {
        if (!InteractableArea.IsEntityInside) Rest();
    }

    private void Rest()
    {
        _pumpRoutine.Stop();
        ShowPumping(false);
    }

    private IEnumerable<Wait> Pump()
    {
        for (var worked = 0f; ;)
        {
            var emptiest = FindEmptiest();
            ShowPumping(emptiest != null);
            // Without a Work event the time runs at once; with one, it waits until ShowPumping has
            // activated it and it has begun. While no trough has room, worked keeps its value.
            if (emptiest != null && Work is not { HasBegun: false })
            {
                worked += World.Clock.Delta;
                ProgressBar?.Fill(worked / PerPumpDuration);
                if (worked >= PerPumpDuration)
                {
                    worked = 0;
                    Send(emptiest);
                }
            }
            yield return Wait.Frame;
        }
    }

    /// <summary>Among those that are built and not full; the first of equals.</summary>
    private PipeConnection? FindEmptiest()
    {
        PipeConnection? emptiest = null;
        var least = float.MaxValue;
        for (var i = 0; i < Connections.Count; i++)
        {
            var connection = Connections[i];
            // Water under way counts as if it had arrived. With loads of 10, let two troughs hold
            // 10 and 15 while one ball rolls to the first: 20 stands against 15, and the second is
            // chosen.
            var liters = connection.LiquidHolder.CurrentLiters + GetLitersUnderWay(connection);
            if (connection.Place.IsPlaced && liters < connection.LiquidHolder.Capacity && liters < least)
            {
                emptiest = connection;
                least = liters;
            }
        }
        return emptiest;
    }

    private float GetLitersUnderWay(PipeConnection connection)
    {
        var liters = 0f;
        foreach (var ball in _balls)
            if (ReferenceEquals(ball.Connection, connection)) liters += PerPumpLiters;
        return liters;
    }

    private void Send(PipeConnection connection)
    {
        var ball = SpareBalls.Take();
        ball.Object = _poolService.Spawn(WaterPrefab, Object);
        ball.Connection = connection;
        _balls.Add(ball);
        ball.Way = Run(ball.Steps);
    }

    private IEnumerable<Wait> Roll(Ball ball)
    {
        ball.Laps.Clear();
        for (var position = 0f; ball.Connection.PathPlayer.Advance(ball.Object, ref position, ball.Laps);) yield return Wait.Frame;
        ball.Way = default; // it ends by itself
        // Dropped before the water is added, or the load would count twice, once as under way and
        // once in the trough.
        Drop(ball);
        ball.Connection.LiquidHolder.Add(PerPumpLiters);
        OnCompletePump?.Invoke();
    }

    /// <summary>
    /// Also ends a ball in mid-roll, as OnDisabled needs. The object may be gone already, hence the
    /// check before Despawn.
    /// </summary>
    private void Drop(Ball ball)
    {
        ball.Way.Stop();
        _balls.Remove(ball);
        SpareBalls.GiveBack(ball);
        if (ball.Object.IsAlive()) _poolService.Despawn(ball.Object);
    }

    private void ShowPumping(bool isPumping)
    {
        // Pump calls this in each frame, so only a change may go on; otherwise the handle would
        // get a new rocking tween each time.
        if (isPumping == IsPumping) return;
        IsPumping = isPumping;
        if (isPumping)
        {
            ProgressBar?.Show();
            ProgressBar?.StartBounce();
            if (SiphonHandleRotation != default)
                _rocking = SiphonHandle.TurnBy(SiphonHandleRotation, SiphonHandleDuration).With(Ease.InOutSine).Loop(Tween.Endless, LoopType.Yoyo);
            Work?.Activate();
            return;
        }
        ProgressBar?.StopBounce();
        ProgressBar?.Hide();
        _rocking.Stop();
        // The rocking can stop at any angle, so the handle is set back; its rest is taken to be no
        // rotation at all.
        SiphonHandle.LocalRotation = Quaternion.Identity;
        Work?.Deactivate();
    }

    [Inject]
    private void Construct(IPoolService poolService) => _poolService = poolService;

    /// <summary>
    /// Is used again and again: Send sets the object, the connection and the run, and Roll empties
    /// the laps.
    /// </summary>
    private sealed class Ball(WaterPump pump) : KeptRun<Ball>(pump.Roll)
    {
        public SceneObject Object = null!;
        public PipeConnection Connection = null!;
        public Routine Way;

        public LoopCounter Laps { get; } = new();
    }
}
