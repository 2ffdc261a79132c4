namespace KestrumTemplates.RvPlacements;

/// <summary>Plays between the press of the close button and the end of its window.</summary>
public interface IPopupCloseAnimation
{
    void Play(Action onComplete);
}
