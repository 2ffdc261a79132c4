namespace GameCore.Gameplay.AI.States;

/// <summary>The stick while nobody follows it. A short press is made good afterwards; one that lasts is heard then anyway.</summary>
internal sealed class MissedSteps(Clock clock)
{
    private const float Longest = 0.3f, Remembered = 1; // seconds: for as long as he climbs. What is older would surprise him

    private Vector2 _way;
    private float _length;
    private double _at;

    public void Note(Vector2 stick)
    {
        if (stick == default) return;
        if (clock.Time > _at + Remembered) _length = 0;
        _way = stick;
        _length = MathF.Min(_length + clock.Delta, Longest);
        _at = clock.Time;
    }

    /// <summary>What to follow now in place of a stick that rests.</summary>
    public Vector2 Follow(Vector2 stick)
    {
        if (stick != default) _length = 0;
        if (Left == default) return stick;
        _length -= clock.Delta;
        _at = clock.Time;
        return _way;
    }

    /// <summary>The way and the seconds that are still to be made good.</summary>
    public Vector2 Left => clock.Time > _at + Remembered ? default : _way * MathF.Max(0, _length);
}
