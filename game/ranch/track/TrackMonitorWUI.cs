namespace GameCore.Gameplay.Environment;

/// <summary>The board of a yard: a row for each guest, and empty ones below. One change is shown after the other.</summary>
public sealed class TrackMonitorWUI : Component
{
    private const int OpenRows = 5;

    private readonly Dictionary<IActor, TrackPositionUI> _positionsMap = new(OpenRows);
    private readonly List<TrackPositionUI> _openSlots = [];
    private readonly OperationQueue _operationQueue = new();
    private readonly Queue<Change> _changes = new(2 * OpenRows); // the first one is being shown
    private IPoolService _poolService = null!;
    private Action<Action>? _show;
    private Action? _next, _listed, _removed;
    private TrackPositionUI _movingRow = null!;

    /// <summary>The colour of a row for each position, from the first on.</summary>
    public required IReadOnlyList<Color> PositionVisuals { get; init; }

    public Color OpenVisual { get; init; }

    /// <summary>It is followed by how many are listed, and how many have room in the yard.</summary>
    public string Title { get; init; } = "Track";

    public required Text Header { get; init; }
    public required ListLayoutGroup ListLayoutGroup { get; init; }
    public required Template TrackPositionUIPrefab { get; init; }

    public void Initialize()
    {
        for (var i = 0; i < OpenRows; i++)
        {
            var row = SpawnRow();
            row.SetupOpen(OpenVisual);
            _openSlots.Add(row);
            ListLayoutGroup.Add(row);
        }
    }

    public void SetHeader(int count, int most) => Header.Write($"{Title} {count}/{most}");

    public void Register(IActor actor, string fullName, int position, Action? onCompleted = null) => Enqueue(new(actor, (fullName, position), onCompleted));

    public void Unregister(IActor actor, Action? onCompleted = null) => Enqueue(new(actor, Entry: null, onCompleted));

    /// <summary>Numbers the rows from 1. Whose row is still to come takes no number.</summary>
    public void OrderBy(IReadOnlyList<TrackMonitor.PlayerInfo> players)
    {
        var listed = 0;
        for (var i = 0; i < players.Count; i++)
            if (_positionsMap.TryGetValue(players[i].Actor, out var row)) row.Setup(PositionVisuals[listed++], listed, players[i].FullName);
        foreach (var row in _openSlots) row.SetupOpen(OpenVisual);
    }

    private void Enqueue(Change change)
    {
        _changes.Enqueue(change);
        _operationQueue.Enqueue(_show ??= Show);
    }

    private void Show(Action next)
    {
        _next = next;
        var change = _changes.Peek();
        if (change.Entry is var (fullName, position)) Insert(change.Actor, fullName, position);
        else Remove(change.Actor);
    }

    private void Insert(IActor actor, string fullName, int position)
    {
        if (_positionsMap.ContainsKey(actor))
        {
            Refuse("The actor is already registered in the position map");
            return;
        }
        _movingRow = SpawnRow();
        _movingRow.Setup(PositionVisuals[position - 1], position, fullName);
        ListLayoutGroup.InsertAt(position - 1, _movingRow, _listed ??= Listed);
    }

    private void Listed()
    {
        _positionsMap.Add(_changes.Peek().Actor, _movingRow);
        Finish();
    }

    private void Remove(IActor actor)
    {
        if (_positionsMap.Remove(actor, out var row)) ListLayoutGroup.Remove(_movingRow = row, _removed ??= Removed);
        else Refuse("The actor isn't registered in the position map");
    }

    private void Removed()
    {
        _poolService.Despawn(_movingRow);
        Finish();
    }

    private void Refuse(string reason)
    {
        World.Log.Error(reason);
        Finish();
    }

    /// <summary>The caller hears of the end of a change before the next one begins.</summary>
    private void Finish()
    {
        _changes.Dequeue().OnCompleted?.Invoke();
        _next!();
    }

    private TrackPositionUI SpawnRow() => _poolService.Spawn<TrackPositionUI>(TrackPositionUIPrefab, ListLayoutGroup.Object);

    [Inject]
    private void Construct(IPoolService poolService) => _poolService = poolService;

    /// <summary>Without an entry the actor leaves the board.</summary>
    private readonly record struct Change(IActor Actor, (string FullName, int Position)? Entry, Action? OnCompleted);
}
