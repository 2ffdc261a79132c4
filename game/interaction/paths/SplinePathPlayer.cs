namespace GameModules.InteractableSystem;

/// <summary>Carries things along a line at a speed that varies on the way: water through a pipe, a bale along a belt.</summary>
public sealed class SplinePathPlayer : Component
{
    public required Spline Path { get; init; }
    public SpeedMode Mode { get; init; }

    /// <summary>Also turns what it carries along the line.</summary>
    public bool IsRotation { get; init; }

    /// <summary>Axes about which what it carries keeps its own turn.</summary>
    public PathAxes Constraints { get; init; }

    public required SpeedNode DefaultSpeedSettings { get; init; }
    public IReadOnlyList<PathSpeedNode> Segments { get; init; } = [];

    /// <summary>A run ends this far before the end.</summary>
    public float StopDistance { get; init; }

    /// <summary>Laps of a closed line.</summary>
    public int LoopsCount { get; init; } = 1;

    public bool Infinity { get; init; }

    public bool IsComplexMode => Mode == SpeedMode.Complex;

    private bool IsCounted => Path.IsLooped && !Infinity;

    public IEnumerator<Wait> DoPath(SceneObject target, LoopCounter laps, Action? onComplete = null)
    {
        for (var position = 0f; Advance(target, ref position, laps);) yield return Wait.Frame;
        onComplete?.Invoke();
        laps.Clear();
    }

    /// <summary>Carries something one frame further. False when its run is over.</summary>
    public bool Advance(SceneObject target, ref float position, LoopCounter laps)
    {
        if (IsOver(position, laps)) return false;
        position += GetSpeed(position) * World.Clock.Delta;
        if (Path.IsLooped && position >= Path.Length)
        {
            laps.Add();
            if (IsCounted && laps.Value >= LoopsCount) position = Path.Length - StopDistance;
        }
        position = Warp(target, position);
        return true;
    }

    /// <summary>Puts something on the line, and tells where that is after wrapping.</summary>
    public float Warp(SceneObject target, float distance)
    {
        distance = Path.Keep(distance);
        target.Position = Path.At(distance);
        if (IsRotation) target.Rotation = Constrain(target.Rotation, Angles.Look(Path.DirectionAt(distance)));
        return distance;
    }

    public float GetSpeed(float distance)
    {
        if (!IsComplexMode) return DefaultSpeedSettings.At(distance / Path.Length);
        var place = Path.ToWaypoint(Path.Keep(distance));
        var from = Math.Min((int)place, (int)Path.LastWaypoint - 1);
        var to = (from + 1) % Path.Points.Count;
        foreach (var segment in Segments)
            if (segment.IndexFrom == from && segment.IndexTo == to) return segment.Motion.At(place - from);
        return DefaultSpeedSettings.At(place - from);
    }

    /// <summary>Only the last lap of a counted run ends before the end of the line.</summary>
    private bool IsOver(float position, LoopCounter laps)
    {
        var isAtEnd = position >= Path.Length - StopDistance;
        return IsCounted ? laps.Value >= LoopsCount || laps.Value == LoopsCount - 1 && isAtEnd : isAtEnd;
    }

    private Quaternion Constrain(Quaternion own, Quaternion along)
    {
        if (Constraints == PathAxes.None) return along;
        var kept = Angles.Of(own);
        var given = Angles.Of(along);
        return Angles.Turn(
            Constraints.HasFlag(PathAxes.X) ? kept.X : given.X,
            Constraints.HasFlag(PathAxes.Y) ? kept.Y : given.Y,
            Constraints.HasFlag(PathAxes.Z) ? kept.Z : given.Z);
    }
}
