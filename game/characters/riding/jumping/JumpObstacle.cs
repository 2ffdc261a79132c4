namespace GameModules.InteractableSystem;

/// <summary>
/// A fence to ride at. Whoever can jump and comes into its area is watched until it heads across the fence, and means to, and is then told
/// to jump. Its own z axis crosses the fence.
/// </summary>
public sealed class JumpObstacle : Component, IJumpObstacle, IFrameStep
{
    private readonly List<IJumpableEntity> _activeChecks = [];
    private readonly List<IJumpableEntity> _leaping = []; // until it is behind them: they land near it, and may turn round and come back

    public required InteractableArea InteractableArea { get; init; }
    public required string UniqueID { get; init; }

    /// <summary>How high the flight rises above a straight line.</summary>
    public float Height { get; init; } = 2.5f;

    // How far to the side one may land, on either side of the fence.
    public float ForwardLeftMin { get; init; } = 2;
    public float ForwardRightMin { get; init; } = 2;
    public float BackwardLeftMin { get; init; } = 2;
    public float BackwardRightMin { get; init; } = 2;

    /// <summary>From its middle to its posts. Who rides at one of those goes round it, if nobody counts the leaps.</summary>
    public float HalfWidth { get; init; } = float.PositiveInfinity;

    /// <summary>The least distance from the fence to the landing.</summary>
    public float SafeLandingOffset { get; init; }

    public int PathResolution { get; init; } = 15;

    // Cosines: how well one has to look at the fence, and how squarely one has to cross it.
    public float MinLookAtObstacleDot { get; init; } = 0.6f;
    public float MinForwardAlignmentDot { get; init; } = 0.6f;

    public event Action<IJumpObstacle>? OnJump;

    /// <summary>Somebody is ridden at it, but not for long enough yet, or still has to turn round to it.</summary>
    public bool Awaits(SceneObject jumper)
    {
        foreach (var one in _activeChecks)
            if (one.Transform == jumper) return one.Wanted != default && IsAhead(one.Transform, one.Wanted);
        return false;
    }

    public void OnJumpHorse() => OnJump?.Invoke(this);

    public Vector3[] GetJumpTrajectory(SceneObject jumpableObject, Vector2 speedRange, float speed, float jumpDistance) =>
        LeapArc.Over(jumpableObject.Position, Landing(jumpableObject, speedRange, speed, jumpDistance), Height, PathResolution);

    public void FrameStep(float seconds)
    {
        for (var i = _activeChecks.Count - 1; i >= 0; i--)
        {
            var entity = _activeChecks[i];
            if (!entity.Transform.IsAlive()) Drop(entity);
            else if (_leaping.Contains(entity))
            {
                if (!IsAhead(entity.Transform, entity.Transform.Forward)) _leaping.Remove(entity);
            }
            else if (CanJump(entity))
            {
                _leaping.Add(entity);
                entity.PassObstacle(this);
            }
        }
    }

    protected override void OnCreated()
    {
        InteractableArea.OnAreaEnter += Watch;
        InteractableArea.OnAreaExit += Forget;
    }

    protected override void OnDestroyed()
    {
        InteractableArea.OnAreaEnter -= Watch;
        InteractableArea.OnAreaExit -= Forget;
    }

    private void Watch(IInteractionEntity entity)
    {
        if (entity is IJumpableEntity jumper && !_activeChecks.Contains(jumper)) _activeChecks.Add(jumper);
    }

    private void Forget(IInteractionEntity entity)
    {
        if (entity is IJumpableEntity jumper) Drop(jumper);
    }

    private void Drop(IJumpableEntity jumper)
    {
        _activeChecks.Remove(jumper);
        _leaping.Remove(jumper);
    }

    /// <summary>
    /// Who has just been turned away from it no longer means to leap, and who only turns beside it does not, either. If somebody counts the leaps
    /// over it, that is what he has come for.
    /// </summary>
    private bool CanJump(IJumpableEntity entity) => (OnJump != null || entity.IsRiddenOn)
        && IsAhead(entity.Transform, entity.Transform.Forward)
        && (entity.Wanted == default || IsAcross(entity.Transform, entity.Wanted));

    private bool IsAhead(SceneObject jumper, Vector3 ahead)
    {
        if (OnJump == null && MathF.Abs(Object.ToLocal(jumper.Position).X) > HalfWidth) return false;
        return Vector3.Dot((Object.Position - jumper.Position).Direction(), ahead) >= MinLookAtObstacleDot && IsAcross(jumper, ahead);
    }

    private bool IsAcross(SceneObject jumper, Vector3 ahead)
    {
        var across = Vector3.Dot(Object.Position - jumper.Position, Object.Forward) >= 0 ? Object.Forward : -Object.Forward;
        return Vector3.Dot(ahead, across) >= MinForwardAlignmentDot;
    }

    private Vector3 Landing(SceneObject jumper, Vector2 speedRange, float speed, float jumpDistance)
    {
        var from = Object.ToLocal(jumper.Position);
        var share = speedRange.X == speedRange.Y ? 0 : Math.Clamp((speed - speedRange.X) / (speedRange.Y - speedRange.X), 0, 1);
        var heading = Vector3.Transform(jumper.Forward, Quaternion.Inverse(Object.Rotation));
        var to = from + heading.WithY(0).Direction() * (share * jumpDistance);
        to.Z = Vector3.Dot((jumper.Position - Object.Position).Direction(), Object.Forward) > 0
            ? MathF.Min(to.Z, -SafeLandingOffset)
            : MathF.Max(to.Z, SafeLandingOffset);
        var (left, right) = to.Z >= 0 ? (ForwardLeftMin, ForwardRightMin) : (BackwardLeftMin, BackwardRightMin);
        to.X = to.X < 0 ? MathF.Max(to.X, -left) : MathF.Min(to.X, right);
        return Object.ToWorld(to);
    }
}
