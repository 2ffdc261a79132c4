namespace GameCore.Gameplay;

/// <summary>The moments of a character's movements that the game waits for.</summary>
public interface IAnimationEventsHandler
{
    event Action? OnAttackStart, OnAttackHit, OnAttackEnd, OnGetOnHorse, OnGetOffHorse;
}
