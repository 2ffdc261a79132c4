namespace KestrumTemplates.RvPlacements;

/// <summary>Plays groups of tweens once, and ends with the last of them.</summary>
public sealed class PopupCloseAnimation : Component, IPopupCloseAnimation
{
    public IReadOnlyList<CurveTweensMediator> Mediators { get; init; } = [];

    public void Play(Action onComplete)
    {
        var playing = Mediators.Count;
        if (playing == 0) onComplete();
        foreach (var mediator in Mediators) mediator.PlayAll(Finish);

        void Finish()
        {
            if (--playing == 0) onComplete();
        }
    }
}
