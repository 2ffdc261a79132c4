namespace Content.Economy;

/// <summary>A chest that shows its gold only while there is some to pick up. Its own look is the open one.</summary>
internal sealed class OpensWhenFilled(IncomeHolder pile, View chest, Mesh shut) : Component
{
    private readonly Mesh? _open = chest.Mesh;

    public bool IsOpen => chest.Mesh == _open;

    protected override void OnCreated() => pile.OnEmptyChanged += Show;

    protected override void OnStarted() => Show(pile.IsEmpty);

    protected override void OnDestroyed() => pile.OnEmptyChanged -= Show;

    private void Show(bool isEmpty) => chest.Mesh = isEmpty ? shut : _open;
}
