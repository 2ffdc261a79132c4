namespace Engine;

/// <summary>What a routine waits for before it goes on. Every wait costs at least one frame.</summary>
public readonly struct Wait
{
    internal enum Kind : byte { Frame, Seconds, RealSeconds, Until, Routine, Tween, FixedStep, EndOfFrame }

    internal Kind For { get; private init; }
    internal float Length { get; private init; }
    internal Func<bool>? Condition { get; private init; }
    internal Routine Other { get; private init; }
    internal Tween Change { get; private init; }

    public static Wait Frame => default;

    public static Wait EndOfFrame => new() { For = Kind.EndOfFrame };

    public static Wait FixedStep => new() { For = Kind.FixedStep };

    /// <summary>Seconds of game time.</summary>
    public static Wait Seconds(float seconds) => new() { For = Kind.Seconds, Length = seconds };

    /// <summary>Seconds that pass whatever the speed of the game.</summary>
    public static Wait RealSeconds(float seconds) => new() { For = Kind.RealSeconds, Length = seconds };

    public static Wait Until(Func<bool> condition) => new() { For = Kind.Until, Condition = condition };

    /// <summary>Until another routine has ended; goes on in the frame in which it did.</summary>
    public static Wait UntilEnd(Routine other) => new() { For = Kind.Routine, Other = other };

    internal static Wait UntilEnd(Tween change) => new() { For = Kind.Tween, Change = change };
}
