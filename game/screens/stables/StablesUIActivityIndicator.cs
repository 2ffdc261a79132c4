/*
 * Plays or stops the marker's tweens as tracked horses come and go. Initialize subscribes Show to
 * the presence event and catches up once if horses are there already; after that the event alone
 * drives it, until OnDestroyed unsubscribes the same method.
 */
namespace GameCore.UI;

/// <summary>The marker on the stables button.</summary>
public sealed class StablesUIActivityIndicator : Component, IInitializable
{
    public required StablesActivityIndicator ActivityIndicator { get; init; }
    public required BounceNarrativeTween IndicatorTween { get; init; }

    /// <summary>What goes on moving while it is seen.</summary>
    public IReadOnlyList<CurveTweensMediator> Mediators { get; init; } = [];

    public void Initialize()
    {
        ActivityIndicator.OnTrackedHorsesPresenceChanged += Show;
        // Horses tracked before the subscription above would otherwise stay unmarked until their
        // presence next changes.
        if (ActivityIndicator.HasTrackedHorses) Show(true);
    }

    protected override void OnDestroyed() => ActivityIndicator.OnTrackedHorsesPresenceChanged -= Show;

    private void Show(bool isCalling)
    {
        foreach (var mediator in Mediators)
        {
            if (isCalling) mediator.PlayAll();
            else mediator.StopAll();
        }
        if (isCalling) IndicatorTween.Show();
        else IndicatorTween.Hide();
    }
}
