/*
 * Moves, scales and turns the parts of a gate between their closed pose and an open one. OnCreated
 * records the closed pose, and both Open and Close read that record, so it has to run before them.
 * Position and scale are tweens on each part, while the turn is one number shared by all parts,
 * which Turn applies to them.
 */
namespace GameModules.InteractableSystem;

/// <summary>A gate whose parts slide, turn or shrink away.</summary>
public sealed class MoveDoor : Component, IDoor
{
    /// <summary>
    /// One entry for each part, at the same index as in Targets.
    /// </summary>
    private (Vector3 Position, Quaternion Rotation, Vector3 Scale)[] _closed = [];
    private Turning? _turning;
    private Tween _swing;
    private IAudioService? _audioService;
    private float _turned; // 0 closed, 1 open

    public required IReadOnlyList<SceneObject> Targets { get; init; }
    public float OpenTime { get; init; } = 0.3f;
    public float CloseTime { get; init; } = 0.3f;
    public MoveAnimationPreset? Position { get; init; }

    /// <summary>In degrees.</summary>
    public MoveAnimationPreset? Rotation { get; init; }

    public MoveAnimationPreset? Scale { get; init; }

    public AudioData? OpenAudio { get; init; }
    public AudioData? CloseAudio { get; init; }

    public void Open(IInteractionEntity entity)
    {
        Sound(OpenAudio);
        for (var i = 0; i < Targets.Count; i++)
        {
            var part = Targets[i];
            var closed = _closed[i];
            part.StopTweens();
            // Measured from the closed pose, so that repeated openings do not add up: a part
            // closed at (1, 0, 0) with the target (0, 2, 0) goes to (1, 2, 0) if relative,
            // otherwise to (0, 2, 0).
            if (Position is { } move) part.MoveLocalTo(move.TargetValue + (move.IsRelative ? closed.Position : default), OpenTime).With(move.OpenEase);
            if (Scale is { } size) part.ScaleTo(size.TargetValue, OpenTime).With(size.OpenEase);
        }
        if (Rotation != null) Swing(1, OpenTime, Rotation.OpenEase);
    }

    public void Close()
    {
        Sound(CloseAudio);
        for (var i = 0; i < Targets.Count; i++)
        {
            var part = Targets[i];
            var closed = _closed[i];
            part.StopTweens();
            if (Position != null) part.MoveLocalTo(closed.Position, CloseTime).With(Position.CloseEase);
            if (Scale != null) part.ScaleTo(closed.Scale, CloseTime).With(Scale.CloseEase);
        }
        if (Rotation != null) Swing(0, CloseTime, Rotation.CloseEase);
    }

    protected override void OnCreated()
    {
        _closed = [.. Targets.Select(part => (part.LocalPosition, part.LocalRotation, part.LocalScale))];
        if (Rotation != null) _turning = new(Rotation.TargetValue, Rotation.RotateMode) { IsRelative = Rotation.IsRelative };
    }

    [Inject]
    private void Construct(IAudioService? audioService = null) => _audioService = audioService;

    private void Sound(AudioData? sound)
    {
        if (sound != null) _audioService?.Play(sound, Object.Position);
    }

    private void Swing(float to, float seconds, Easing ease)
    {
        _swing.Stop();
        // Begins at the share reached so far: a gate told to close at 0.4 turns from 0.4 back to 0
        // without a jump.
        _swing = World.Tweens.Number(this, static door => door._turned, static (door, share) => door.Turn(share), to, seconds).With(ease);
    }

    private void Turn(float share)
    {
        _turned = share;
        // Swing is called only when Rotation is set, and then OnCreated has made _turning.
        for (var i = 0; i < Targets.Count; i++) _turning!.Pose(Targets[i], _closed[i].Rotation, share);
    }
}
