namespace Engine;

/// <summary>Tells an effect on its object how far it is. It counts real time, and only when it is asked.</summary>
public sealed class EffectTweener : Component
{
    private double _start = double.NaN, _pause = double.NaN;

    /// <summary>Before the first run.</summary>
    public float Delay { get; set; }

    public float Duration { get; set; } = 0.7f;

    /// <summary>The rest after each run.</summary>
    public float Interval { get; set; } = 2.5f;

    public EffectWrap WrapMode { get; set; } = EffectWrap.Loop;
    public bool PlayOnEnable { get; set; }

    public bool IsPlaying => !double.IsNaN(_start);
    public bool IsPaused => !double.IsNaN(_pause);
    public bool IsDelaying => IsPlaying && Passed < 0;
    public bool IsTweening => IsPlaying && Rate is > 0 and < 1;
    public bool IsForward => Time <= Duration + Interval;

    /// <summary>Of a whole round, to where it stops or begins anew.</summary>
    public float TotalTime => WrapMode switch
    {
        EffectWrap.Once => Duration,
        EffectWrap.Loop => Duration + Interval,
        EffectWrap.PingPongOnce => 2 * Duration + Interval,
        _ => 2 * (Duration + Interval),
    };

    /// <summary>Seconds since the start of the round.</summary>
    public float Time => !IsPlaying ? 0 : WrapMode is EffectWrap.Once or EffectWrap.PingPongOnce
        ? (float)Math.Clamp(Passed, 0, TotalTime)
        : (float)(Math.Max(Passed, 0) % TotalTime);

    /// <summary>The share of its way, from 0 to 1 and maybe back.</summary>
    public float Rate => Math.Clamp(IsForward ? Time / Duration : 1 - (Time - Duration - Interval) / Duration, 0, 1);

    private double Passed => (IsPaused ? _pause : World.Clock.RealTime) - _start - Delay;

    /// <summary>Starts, or goes on after a pause.</summary>
    public void Play()
    {
        if (!IsPlaying) Restart();
        if (IsPaused) _start += World.Clock.RealTime - _pause;
        _pause = double.NaN;
    }

    public void Restart()
    {
        _start = World.Clock.RealTime;
        _pause = double.NaN;
    }

    public void Pause()
    {
        if (IsPlaying && !IsPaused) _pause = World.Clock.RealTime;
    }

    public void Stop() => _start = _pause = double.NaN;

    protected override void OnEnabled()
    {
        if (PlayOnEnable) Restart();
    }
}
