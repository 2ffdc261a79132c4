using System.Globalization;

namespace GameCore.Gameplay.Environment;

/// <summary>The board of a yard: a row for each guest, and empty ones below. One change is shown after the other.</summary>
public sealed class TrackMonitorWUI : Component
{
    private const int OpenRows = 5;

    private readonly Dictionary<IActor, TrackPositionUI> _positionsMap = [];
    private readonly List<TrackPositionUI> _openSlots = [];
    private readonly OperationQueue _operationQueue = new();
    private IPoolService _poolService = null!;

    /// <summary>The colour of a row for each position, from the first on.</summary>
    public required IReadOnlyList<Color> PositionVisuals { get; init; }

    public Color OpenVisual { get; init; }

    /// <summary>How many are listed, and how many have room in the yard.</summary>
    public string HeaderFormat { get; init; } = "Track {0}/{1}";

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

    public void SetHeader(int count, int most) => Header.Value = string.Format(CultureInfo.InvariantCulture, HeaderFormat, count, most);

    public void Register(IActor actor, string fullName, int position, Action? onCompleted = null) => Enqueue(onCompleted, done =>
    {
        if (_positionsMap.ContainsKey(actor))
        {
            World.Log.Error("The actor is already registered in the position map");
            done();
            return;
        }
        var row = SpawnRow();
        row.Setup(PositionVisuals[position - 1], position, fullName);
        ListLayoutGroup.InsertAt(position - 1, row, () =>
        {
            _positionsMap.Add(actor, row);
            done();
        });
    });

    public void Unregister(IActor actor, Action? onCompleted = null) => Enqueue(onCompleted, done =>
    {
        if (!_positionsMap.Remove(actor, out var row))
        {
            World.Log.Error("The actor isn't registered in the position map");
            done();
            return;
        }
        ListLayoutGroup.Remove(row, () =>
        {
            _poolService.Despawn(row);
            done();
        });
    });

    /// <summary>Numbers the rows from 1. Whose row is still to come takes no number.</summary>
    public void OrderBy(IReadOnlyList<TrackMonitor.PlayerInfo> players)
    {
        var listed = 0;
        foreach (var (actor, fullName) in players)
            if (_positionsMap.TryGetValue(actor, out var row)) row.Setup(PositionVisuals[listed++], listed, fullName);
        foreach (var row in _openSlots) row.SetupOpen(OpenVisual);
    }

    /// <summary>The caller hears of the end of a change before the next one begins.</summary>
    private void Enqueue(Action? onCompleted, Action<Action> change) => _operationQueue.Enqueue(next => change(() =>
    {
        onCompleted?.Invoke();
        next();
    }));

    private TrackPositionUI SpawnRow() => _poolService.Spawn<TrackPositionUI>(TrackPositionUIPrefab, ListLayoutGroup.Object);

    [Inject]
    private void Construct(IPoolService poolService) => _poolService = poolService;
}
