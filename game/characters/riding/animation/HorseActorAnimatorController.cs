namespace GameCore.Gameplay.AI.Animation;

/// <summary>Moves a visitor's horse. While it stands, it wanders between its ways of standing.</summary>
public sealed class HorseActorAnimatorController : Component
{
    private const float Standing = 0.01f;

    private readonly HashSet<Cue> _given = [];
    private readonly Vector2[] _idleAnimationsRange = [new(0, 0.5f), new(0.5f, 1)];
    private Vector2 _currentIdleRange;
    private float _currentIdleBlend;
    private Routine _idleBlendRoutine;
    private IEnumerable<Wait>? _wander;

    public required Animator Animator { get; init; }

    /// <summary>How fast it goes over from one way of standing to the next.</summary>
    public float ShowIdleAnimationRate { get; init; } = 10;

    /// <summary>Each range holds ways of standing that are alike.</summary>
    public Vector2[] IdleAnimationsRange { init => _idleAnimationsRange = [.. value]; }

    public void SetVelocity(float speed)
    {
        if (speed >= Standing) _idleBlendRoutine.Stop();
        else if (!_idleBlendRoutine.IsRunning)
        {
            _currentIdleRange = _idleAnimationsRange[World.LookChance.Next(_idleAnimationsRange.Length)];
            _currentIdleBlend = AnyIn(_currentIdleRange);
            _idleBlendRoutine = Run(_wander ??= Wander());
        }
        Animator.SetFloat(Cues.Speed, speed);
        Animator.SetFloat(Cues.IdleBlend, _currentIdleBlend);
    }

    public void SetTrigger(Cue cue)
    {
        _given.Add(cue);
        Animator.SetTrigger(cue);
    }

    public void SetBool(Cue cue, bool value)
    {
        _given.Add(cue);
        Animator.SetBool(cue, value);
    }

    /// <summary>It goes back to its pool, and the next guest's horse is to come without the moods of this one.</summary>
    protected override void OnDisabled()
    {
        foreach (var cue in _given) Animator.SetBool(cue, false);
        _given.Clear();
    }

    private IEnumerable<Wait> Wander()
    {
        for (var target = _currentIdleBlend; ;)
        {
            if (MathF.Abs(target - _currentIdleBlend) < 0.001f)
            {
                _currentIdleRange = OtherRange();
                target = AnyIn(_currentIdleRange);
            }
            _currentIdleBlend = float.Lerp(_currentIdleBlend, target, Math.Clamp(World.Clock.Delta * ShowIdleAnimationRate, 0, 1));
            yield return Wait.Frame;
        }
    }

    private Vector2 OtherRange()
    {
        World.LookChance.Shuffle(_idleAnimationsRange);
        foreach (var range in _idleAnimationsRange)
            if (range != _currentIdleRange) return range;
        return _currentIdleRange;
    }

    private float AnyIn(Vector2 range) => range.GetRandom(World.LookChance);
}
