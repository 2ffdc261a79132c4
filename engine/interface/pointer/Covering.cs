namespace Engine;

/// <summary>What keeps the pointer from a shortcut, or has done so last. All moments are in real time.</summary>
internal sealed class Covering
{
    public bool IsThere { get; private set; }

    public double CameAt { get; private set; } = double.NegativeInfinity;

    /// <summary>The last moment in which it was there.</summary>
    public double LeftAt { get; private set; } = double.NegativeInfinity;

    /// <summary>The key would have done something there.</summary>
    public bool HasAnswered { get; private set; }

    /// <summary>It has come since the shortcut opened it.</summary>
    public bool IsOwn { get; private set; }

    /// <summary>When the shortcut last did something.</summary>
    public double StruckAt { get; set; } = double.NegativeInfinity;

    /// <summary>When a key last came to nothing, since it was meant for this.</summary>
    public double IgnoredAt { get; set; } = double.NegativeInfinity;

    /// <summary>Until then a key that has come too late or too soon is made good once this has gone.</summary>
    public double OwedUntil { get; set; } = double.NegativeInfinity;

    public void Note(double now, bool isThere, bool answers)
    {
        const float AtOnce = 0.5f; // seconds
        if (isThere && !IsThere) (CameAt, HasAnswered, IsOwn) = (now, false, now - StruckAt < AtOnce);
        IsThere = isThere;
        if (!isThere) return;
        LeftAt = now;
        HasAnswered |= answers;
    }
}
