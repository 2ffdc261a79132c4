/*
 * Turns and scales the parts of a door to one of two open poses, chosen by the anchor that is
 * nearer to whoever comes. OnCreated records the closed pose, to which Close returns. The flag
 * _isOpen decides only whether a sound is due; the movement starts anew on each call.
 */
namespace GameModules.InteractableSystem;

/// <summary>A door that swings away from whoever comes.</summary>
public sealed class TwoSideRotateDoor : Component, IDoor
{
    private (Quaternion Rotation, Vector3 Scale)[] _closed = [];
    private IAudioService? _audioService;
    private bool _isOpen;

    public required SceneObject[] Targets { get; init; }

    /// <summary>One stands on each side of the door.</summary>
    public required SceneObject AnchorPoint1 { get; init; }

    public required SceneObject AnchorPoint2 { get; init; }
    public float OpenTime { get; init; } = 0.3f;
    public float CloseTime { get; init; } = 0.3f;

    /// <summary>How it stands open for someone at the first anchor, in degrees.</summary>
    public Vector3 TargetRotation1 { get; init; }

    public Vector3 TargetRotation2 { get; init; }
    public Easing OpenRotationEase { get; init; } = Ease.OutBack;
    public Easing CloseRotationEase { get; init; } = Ease.OutCubic;
    public Vector3 TargetScale { get; init; } = Vector3.One;
    public Easing OpenScaleEase { get; init; }
    public Easing CloseScaleEase { get; init; }
    public AudioData? OpenAudio { get; init; }
    public AudioData? CloseAudio { get; init; }

    /// <summary>It invites, until somebody has gone through.</summary>
    public bool IsOpenAtFirst { get; init; }

    public void Open(IInteractionEntity entity)
    {
        // A second Open may turn the door to the other side, but it is not heard again.
        if (!_isOpen) Sound(OpenAudio);
        _isOpen = true;
        var from = entity.Object.Position;
        // Squares compare like the distances themselves and need no roots. With anchors at -1 and
        // 1 on a line, somebody at -3 gives 4 < 16 and gets the first rotation; at equal distance
        // the second one is taken.
        var isNearFirst = Vector3.DistanceSquared(from, AnchorPoint1.Position) < Vector3.DistanceSquared(from, AnchorPoint2.Position);
        var rotation = Angles.Turn(isNearFirst ? TargetRotation1 : TargetRotation2);
        foreach (var part in Targets) Swing(part, rotation, TargetScale, OpenTime, OpenRotationEase, OpenScaleEase);
    }

    public void Close()
    {
        if (_isOpen) Sound(CloseAudio);
        _isOpen = false;
        for (var i = 0; i < Targets.Length; i++) Swing(Targets[i], _closed[i].Rotation, _closed[i].Scale, CloseTime, CloseRotationEase, CloseScaleEase);
    }

    protected override void OnCreated()
    {
        // Has to come before the parts are turned below, or the open pose would be kept as the
        // closed one.
        _closed = [.. Targets.Select(part => (part.LocalRotation, part.LocalScale))];
        // A door that starts open is silent on its first Open and heard on its first Close.
        _isOpen = IsOpenAtFirst;
        if (!IsOpenAtFirst) return;
        foreach (var part in Targets) part.LocalRotation = Angles.Turn(TargetRotation1);
    }

    [Inject]
    private void Construct(IAudioService? audioService = null) => _audioService = audioService;

    private static void Swing(SceneObject part, Quaternion rotation, Vector3 scale, float seconds, Easing turning, Easing growing)
    {
        // An opening cut short would otherwise go on against the closing.
        part.StopTweens();
        part.TurnLocalTo(rotation, seconds).With(turning);
        part.ScaleTo(scale, seconds).With(growing);
    }

    private void Sound(AudioData? sound)
    {
        if (sound != null) _audioService?.Play(sound, Object.Position);
    }
}
