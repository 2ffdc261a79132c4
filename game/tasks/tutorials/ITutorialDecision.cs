namespace GameCore.Gameplay.Tasks;

/// <summary>Does a lesson's work on screen. Disposed only when it is abandoned.</summary>
public interface ITutorialDecision : IDisposable
{
    event Action? OnCompleted;

    void Initialize();

    void Play();
}
