namespace GameModules.GameResources;

/// <summary>How currency pieces fly. Of two numbers each flight draws one between them; times are seconds.</summary>
public sealed class ResourceItemAnimationData
{
    /// <summary>How far a piece jumps up before it flies into a place.</summary>
    public float SpendHeight { get; init; } = 3;

    public float SpendMoveTime { get; init; } = 0.5f;
    public Vector2 SpendRandomTime { get; init; } = new(0.7f, 1);
    public Vector2 SpendMinMaxRange { get; init; } = new(1.5f);
    public Vector2 SpendRandomScale { get; init; } = new(0.7f, 1);
    public Easing SpendMoveCurve { get; init; } = Ease.InQuad;
    public Easing SpendJumpCurve { get; init; } = Ease.OutQuad;
    public Easing SpendRotateCurve { get; init; } = Ease.Linear;
    public Easing SpendScaleCurve { get; init; } = Ease.OutQuad;

    /// <summary>How far it hops up before it is pulled into whoever picks it up.</summary>
    public float PickupHeight { get; init; } = 2;

    public Vector2 PickupRandomTime { get; init; } = new(0.3f, 0.5f);
    public Vector2 PickupMinMaxRange { get; init; } = new(1.5f);
    public Vector2 PickupRandomScale { get; init; } = new(0.7f, 0.9f);
    public Easing PickupMoveCurve { get; init; } = Ease.OutQuad;
    public Easing PickupRotateCurve { get; init; } = Ease.Linear;
    public Easing PickupScaleCurve { get; init; } = Ease.OutQuad;
    public float PullTime { get; init; } = 0.3f;
    public Vector3 PullScale { get; init; } = new(0.2f);
    public Easing PullMoveCurve { get; init; } = Ease.InQuad;
    public Easing PullScaleCurve { get; init; } = Ease.OutQuad;
}
