namespace Content.Economy;

/// <summary>
/// A chest that always stands open, so that one sees from afar whether there is gold to pick up: whoever found it shut would try to open it. Its own
/// look is the full one.
/// </summary>
internal sealed class ShowsItsGold(IncomeHolder pile, View chest, Mesh empty) : Component
{
    private readonly Mesh? _full = chest.Mesh;

    public bool IsFilled => chest.Mesh == _full;

    protected override void OnCreated() => pile.OnEmptyChanged += Show;

    protected override void OnStarted() => Show(pile.IsEmpty);

    protected override void OnDestroyed() => pile.OnEmptyChanged -= Show;

    private void Show(bool isEmpty) => chest.Mesh = isEmpty ? empty : _full;
}
