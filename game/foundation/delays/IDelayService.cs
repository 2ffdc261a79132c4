namespace Kestrum.Modules.Delays;

/// <summary>Delays for those who cannot run a routine. All of them end with the scene.</summary>
internal interface IDelayService
{
    void Initialize();

    /// <summary>
    /// Starts a delay of one of the kinds <see cref="After"/>, <see cref="AfterRealTime"/>, <see cref="Repeat"/> and <see cref="RepeatRealTime"/>.
    /// </summary>
    Guid Do<T>(float time, Action? onEnd = null, Action? onStop = null) where T : class, IDelay;

    /// <summary>Ends it, and lets it happen first if wanted.</summary>
    void Stop(Guid id, bool complete = false);

    void StopAll(bool complete = false);

    /// <summary>0 when it is over.</summary>
    float RemainingTime(Guid id);
}
