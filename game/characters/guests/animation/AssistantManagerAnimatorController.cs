namespace GameCore.Gameplay.AI.Animation;

/// <summary>Moves the one who inspects the helpers, and lets her comment in gestures.</summary>
public sealed class AssistantManagerAnimatorController : Component
{
    private static readonly Cue[] Interactions = [Cues.Looking, Cues.Dissatisfied, Cues.GetNotebook, Cues.Clapping];

    private Animator _animator = null!;
    private int _last = -1;

    public void PlayMoveAnimation(float speed) => _animator.SetFloat(Cues.Speed, speed);

    /// <summary>Never the same gesture twice in a row.</summary>
    public void PlayInteractionAnimation()
    {
        var next = World.LookChance.Next(_last < 0 ? Interactions.Length : Interactions.Length - 1);
        if (_last >= 0 && next >= _last) next++;
        _last = next;
        _animator.SetTrigger(Interactions[next]);
    }

    [Inject]
    private void Construct() => _animator = Object.Get<Animator>();
}
