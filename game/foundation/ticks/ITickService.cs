namespace Kestrum.Modules.Core.TickService;

/// <summary>The game's own clock. It can run faster, slower or not at all, and takes the tweens with it; timers go on.</summary>
internal interface ITickService
{
    /// <summary>Told the new speed.</summary>
    event Action<float>? OnTimeSpeedChange;

    float Time { get; }
    float TimeReal { get; }

    /// <summary>0 while paused.</summary>
    float TimeSpeed { get; }

    bool IsPaused { get; }

    void SetTimeSpeed(float speed);
    void ResetTimeSpeed();
    void Pause();
    void Unpause();
}
