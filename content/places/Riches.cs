using Content.Art;
using Content.Tables;

namespace Content.Places;

/// <summary>
/// Towers of coins that rise from a pile with what it is worth just now: a few guests leave flat coins, half of the next price looks like
/// a treasure.
/// </summary>
internal sealed class Riches(IncomeHolder pile) : Component
{
    private const int LeastPrice = 500; // in the first minutes every coin is one of many
    private const float Seconds = 0.35f;

    private static readonly (float Share, string Piece)[] Heaps = [(0.4f, "riches_3"), (0.18f, "riches_2"), (0.07f, "riches_1")]; // of the next price

    private readonly View _towers = new();
    private Studio? _studio; // none where nothing is drawn
    private ITaskService? _tasks;
    private int _mission = -1; // none before it runs any more
    private int _nextPrice;

    protected override void OnCreated()
    {
        Object.Add(_towers);
        pile.OnIncomeChanged += Show;
    }

    protected override void OnStarted() => Show();

    protected override void OnDestroyed() => pile.OnIncomeChanged -= Show;

    [Inject]
    private void Construct(Studio? studio = null, ITaskService? tasks = null)
    {
        _studio = studio;
        _tasks = tasks;
    }

    private void Show()
    {
        var mesh = FindHeap() is { } piece ? _studio?.Kit.Pieces[piece] : null;
        if (mesh == _towers.Mesh) return;
        _towers.Mesh = mesh;
        if (mesh != null) Object.ScaleTo(1, Seconds).From(new Vector3(1, 0.4f, 1)).With(Ease.OutBack);
    }

    private string? FindHeap()
    {
        if (pile.IsEmpty) return null;
        var share = (float)pile.GetCurrentIncome() / NextPrice();
        foreach (var heap in Heaps)
            if (share >= heap.Share) return heap.Piece;
        return null;
    }

    private int NextPrice()
    {
        var missions = MissionTable.All;
        var before = _mission;
        while (_mission < 0 || _mission < missions.Length - 1 && _tasks?.ContainsTask(missions[_mission].Id) == true) _mission++;
        if (_mission == before) return _nextPrice;
        var prices = missions.Skip(_mission).SelectMany(static mission => mission.Price);
        return _nextPrice = Math.Max(LeastPrice, prices.FirstOrDefault(static cost => cost.Currency == CurrencyType.Money).Amount);
    }
}
