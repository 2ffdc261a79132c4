namespace GameCore.Gameplay.Garden;

/// <summary>One shot of a film: where the camera glides to, and what moves meanwhile. Times are seconds.</summary>
public sealed record SequenceStep
{
    /// <summary>Without one the camera stays.</summary>
    public SceneObject? CameraTarget { get; init; }

    public float CameraMoveDuration { get; init; } = 1;
    public Ease CameraMoveEase { get; init; } = Ease.InOutSine;

    /// <summary>Otherwise the glide goes on by itself when the actions are over.</summary>
    public bool WaitForCameraMove { get; init; } = true;

    public IReadOnlyList<CurveTweenBase> Tweens { get; init; } = [];
    public IReadOnlyList<SplineMover> SplineMovers { get; init; } = [];
    public float DelayBefore { get; init; }

    /// <summary>From the start of the glide to that of the actions.</summary>
    public float ActionStartDelay { get; init; }

    public float DelayAfter { get; init; }

    /// <summary>The longest wait for the actions, in real time; 0 is no limit. A mover that loops is over only by this.</summary>
    public float Timeout { get; init; }
}
