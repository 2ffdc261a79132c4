namespace KestrumTemplates.RvPlacements;

/// <summary>How a preview grows and turns into its place.</summary>
public sealed record PreviewItemAnimationData
{
    public Vector3 StartScale { get; init; }
    public Vector3 TargetScale { get; init; } = Vector3.One;
    public float ScaleDuration { get; init; } = 0.3f;
    public Easing ScaleEase { get; init; } = Ease.OutBack;

    /// <summary>For an axis that grows in a way of its own.</summary>
    public Easing? ScaleEaseX { get; init; }
    public Easing? ScaleEaseY { get; init; }
    public Easing? ScaleEaseZ { get; init; }

    /// <summary>As the preview itself sees it. Without a length nothing turns.</summary>
    public Vector3 RotationAxis { get; init; } = Vector3.UnitY;

    /// <summary>The twist that it starts with and comes out of by the shortest way.</summary>
    public float RotationAngle { get; init; } = 360;

    public float RotationDuration { get; init; } = 1;
    public Easing RotationEase { get; init; } = Ease.OutCubic;

    /// <summary>Turns once all the way round instead.</summary>
    public bool FullSpin { get; init; }

    /// <summary>The trigger of its animator, and when it is set.</summary>
    public string AnimationHash { get; init; } = "Show";
    public float AnimationDelay { get; init; } = 0.3f;

    public Vector3 ScaleShareAt(float time) => new((ScaleEaseX ?? ScaleEase).At(time), (ScaleEaseY ?? ScaleEase).At(time), (ScaleEaseZ ?? ScaleEase).At(time));

    public Quaternion TurnBy(float degrees) =>
        RotationAxis.Length() < 1e-5f ? Quaternion.Identity : Quaternion.CreateFromAxisAngle(Vector3.Normalize(RotationAxis), float.DegreesToRadians(degrees));
}
