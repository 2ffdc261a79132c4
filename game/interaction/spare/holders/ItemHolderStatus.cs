namespace GameModules.InteractableSystem.Stacking;

/// <summary>Shows a sign over a holder once it has been emptied, until something lies in it again.</summary>
internal sealed class ItemHolderStatus : Component
{
    public required InteractionProgressBarWUI StatusBar { get; init; }
    public required IItemHolder ItemHolder { get; init; }

    protected override void OnCreated()
    {
        StatusBar.HideImmediately();
        ItemHolder.OnFirstReserved += Filled;
        ItemHolder.OnLastUnreserved += Emptied;
    }

    protected override void OnDestroyed()
    {
        ItemHolder.OnFirstReserved -= Filled;
        ItemHolder.OnLastUnreserved -= Emptied;
    }

    private void Filled(IItemHolder holder, ItemHolderEventArgs args) => StatusBar.Hide();

    private void Emptied(IItemHolder holder, ItemHolderEventArgs args) => StatusBar.Show();
}
