namespace GameCore.UI;

/// <summary>Lets a thing sway and breathe, so that it is seen from its best sides.</summary>
public sealed class Tool3DPreview : Component, IFrameStep
{
    private Vector3 _startScale;
    private Quaternion _startRotation;
    private bool _isPlaying;

    public SceneObject? Target { get; init; }

    /// <summary>In degrees.</summary>
    public float RotationAmplitudeX { get; init; } = 10;
    public float RotationAmplitudeY { get; init; } = 10;

    public float RotationSpeed { get; init; } = 2;
    public float ScaleAmplitude { get; init; } = 0.1f;
    public float ScaleSpeed { get; init; } = 1.5f;
    public bool PlayOnEnable { get; init; }

    private SceneObject Swayed => Target ?? Object;

    public void Play() => _isPlaying = true;

    public void Stop() => _isPlaying = false;

    /// <summary>Back to how it stood at first.</summary>
    public void Clear()
    {
        Stop();
        Swayed.LocalScale = _startScale;
        Swayed.LocalRotation = _startRotation;
    }

    void IFrameStep.FrameStep(float seconds)
    {
        if (!_isPlaying) return;
        var time = (float)World.Clock.Time;
        Swayed.Rotation = Angles.Turn(RotationAmplitudeX * MathF.Sin(time * RotationSpeed), RotationAmplitudeY * MathF.Cos(time * RotationSpeed), 0);
        Swayed.LocalScale = new(1 + ScaleAmplitude * MathF.Sin(time * ScaleSpeed));
    }

    protected override void OnCreated()
    {
        _startScale = Swayed.LocalScale;
        _startRotation = Swayed.LocalRotation;
    }

    protected override void OnEnabled()
    {
        if (PlayOnEnable) Play();
    }

    protected override void OnDisabled() => Stop();
}
