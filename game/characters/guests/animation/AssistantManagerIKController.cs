/*
 * Blends how strongly the head follows a target. SetLookAtWeight tweens the weight, Weigh stores
 * each step, and FrameStep hands target and weight to the animator, so either can change without
 * the other.
 */
namespace GameCore.Gameplay.AI.Animation;

/// <summary>Turns the head of the one who inspects the helpers to what she looks at.</summary>
public sealed class AssistantManagerIKController : CharacterIKController, IFrameStep
{
    private SceneObject? _lookAtTarget;
    private float _lookAtWeight;
    private Tween _lookAtChangeWeightTween;
    private Action<float>? _weigh, _onUpdate;

    public required SceneObject DefaultLookAtTarget { get; init; }

    /// <summary>Seconds.</summary>
    public float LookAtWeightChangeDuration { get; init; } = 0.5f;

    public void SetLookAtTarget(SceneObject? target) => _lookAtTarget = target;

    /// <summary>From 0 (straight ahead) to 1.</summary>
    public void SetLookAtWeight(float targetWeight, Action<float>? onUpdate = null, Action? onComplete = null)
    {
        _lookAtChangeWeightTween.Stop();
        _onUpdate = onUpdate;
        // Sets out from the weight reached so far, so a blend broken off midway causes no jump.
        // The duration is fixed: 0.4 to 1 takes as long as 0 to 1.
        _lookAtChangeWeightTween = World.Tweens.Number(_lookAtWeight, targetWeight, LookAtWeightChangeDuration, _weigh ??= Weigh);
        _lookAtChangeWeightTween.TiedTo(Object).OnComplete(onComplete);
    }

    public void FrameStep(float seconds) => Animator.LookAt((_lookAtTarget.IsAlive() ? _lookAtTarget : DefaultLookAtTarget).Position, _lookAtWeight);

    private void Weigh(float weight)
    {
        _lookAtWeight = weight;
        _onUpdate?.Invoke(weight);
    }
}
