namespace KestrumTemplates.RvPlacements;

/// <summary>Plays between an offer that was taken and the end of its window.</summary>
public interface ISuccessAnimator
{
    void Play(ButtonType buttonType, Action onComplete);
}
