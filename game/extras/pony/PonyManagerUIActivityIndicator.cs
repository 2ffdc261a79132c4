namespace GameCore.UI;

/// <summary>Calls for a look at the pony's button, until that knows that he works for good.</summary>
public sealed class PonyManagerUIActivityIndicator : Component
{
    public required NarrativeUnitTween IndicatorTween { get; init; }
    public IReadOnlyList<CurveTweensMediator> Mediators { get; init; } = [];

    public void SwitchOff()
    {
        Enabled = false;
        foreach (var mediator in Mediators) mediator.StopAll();
        IndicatorTween.HideImmediately();
    }

    protected override void OnStarted()
    {
        foreach (var mediator in Mediators) mediator.PlayAll();
        IndicatorTween.Show();
    }
}
