namespace GameModules.InteractableSystem;

/// <summary>A gate whose parts slide, turn or shrink away.</summary>
public sealed class MoveDoor : Component, IDoor
{
    private (Vector3 Position, Quaternion Rotation, Vector3 Scale)[] _closed = [];

    public required IReadOnlyList<SceneObject> Targets { get; init; }
    public float OpenTime { get; init; } = 0.3f;
    public float CloseTime { get; init; } = 0.3f;
    public MoveAnimationPreset? Position { get; init; }

    /// <summary>In degrees.</summary>
    public MoveAnimationPreset? Rotation { get; init; }

    public MoveAnimationPreset? Scale { get; init; }

    public void Open(IInteractionEntity entity)
    {
        for (var i = 0; i < Targets.Count; i++)
        {
            var (part, closed) = (Targets[i], _closed[i]);
            part.StopTweens();
            if (Position is { } move) part.MoveLocalTo(move.TargetValue + (move.IsRelative ? closed.Position : default), OpenTime).With(move.OpenEase);
            if (Rotation is { } turn)
                part.TurnLocalTo(turn.IsRelative
                    ? closed.Rotation * Angles.Turn(turn.TargetValue)
                    : Angles.Turn(turn.TargetValue), OpenTime).With(turn.OpenEase);
            if (Scale is { } size) part.ScaleTo(size.TargetValue, OpenTime).With(size.OpenEase);
        }
    }

    public void Close()
    {
        for (var i = 0; i < Targets.Count; i++)
        {
            var (part, closed) = (Targets[i], _closed[i]);
            part.StopTweens();
            if (Position != null) part.MoveLocalTo(closed.Position, CloseTime).With(Position.CloseEase);
            if (Rotation != null) part.TurnLocalTo(closed.Rotation, CloseTime).With(Rotation.CloseEase);
            if (Scale != null) part.ScaleTo(closed.Scale, CloseTime).With(Scale.CloseEase);
        }
    }

    protected override void OnCreated() => _closed = [.. Targets.Select(part => (part.LocalPosition, part.LocalRotation, part.LocalScale))];
}
