namespace Kestrum.Modules.Delays;

/// <summary>Something that happens a while later, once or again and again.</summary>
internal interface IDelay
{
    float RemainingTime { get; }

    bool IsComplete { get; }

    void Init(float time, Action? onComplete, Action? onStop);

    void Start();

    /// <summary>Ends it before its time.</summary>
    void Stop();

    /// <summary>Lets it happen now, and ends it.</summary>
    void Complete();
}
