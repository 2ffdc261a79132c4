/*
 * Shows the stables screen directly through its injected interface, without a message in between.
 */
namespace GameCore.UI;

/// <summary>Opens the stables.</summary>
public sealed class StablesUIButton : ActionButtonUI
{
    private IStablesUI _stablesUI = null!;

    /// <summary>The badge that tells of grown horses.</summary>
    public IInitializable[] Indicators { get; init; } = [];

    public override void Initialize()
    {
        // The badges start together with the button; with the default empty array there is nothing
        // to start.
        foreach (var indicator in Indicators) indicator.Initialize();
        base.Initialize();
    }

    [Inject]
    private void Construct(IStablesUI stablesUI) => _stablesUI = stablesUI;

    protected override bool Act()
    {
        _stablesUI.Show();
        return true;
    }
}
