/*
 * Passes speed, braking, falls and layer weights on to the animator, and turns what the animator
 * reports back into C# events. Between OnCreated and OnDestroyed it listens to Happened and Moved:
 * Hear sorts named moments into the matching event, and Move hands position and rotation on
 * through OnRootMove.
 */
namespace GameCore.Gameplay.AI.Animation;

/// <summary>Moves the rival, and tells what his movements do on the way.</summary>
public sealed class JacobAnimatorController : Component
{
    public required Animator Animator { get; init; }

    public event Action? OnHit, OnFell, OnFellEnd, OnVictoryStarted, OnVictoryMiddle, OnVictoryEnded;

    /// <summary>Where his movement carries him.</summary>
    public event Action<Vector3, Quaternion>? OnRootMove;

    public void SetVelocity(float velocity) => Animator.SetFloat(Cues.Velocity, velocity);

    public void PlayBreakingAnimation(bool isBreaking) => Animator.SetBool(Cues.IsBreaking, isBreaking);

    public void PlayFallAnimation() => Animator.SetTrigger(Cues.FallTrigger);

    public void ApplyRootMotion(bool isApplied) => Animator.AppliesRootMotion = isApplied;

    public void SetLayerWeight(int layer, float weight)
    {
        World.Log.Info($"Leg Layer has the index {Animator.LayerIndex("Leg Layer")}");
        Animator.SetLayerWeight(layer, weight);
    }

    protected override void OnCreated()
    {
        Animator.Happened += Hear;
        Animator.Moved += Move;
    }

    protected override void OnDestroyed()
    {
        // Takes off the same two handlers that OnCreated added, or the animator would go on
        // calling a destroyed component.
        Animator.Happened -= Hear;
        Animator.Moved -= Move;
    }

    private void Move(Vector3 position, Quaternion rotation) => OnRootMove?.Invoke(position, rotation);

    private void Hear(string what)
    {
        // Names must match to the letter, case included. Any other name raises nothing and is not
        // reported, so renaming a moment silences its event.
        switch (what)
        {
            case "OnHit": OnHit?.Invoke(); break;
            case "OnFell": OnFell?.Invoke(); break;
            case "OnFellEnd": OnFellEnd?.Invoke(); break;
            case "OnVictoryStarted": OnVictoryStarted?.Invoke(); break;
            case "OnVictoryMiddle": OnVictoryMiddle?.Invoke(); break;
            case "OnVictoryEnded": OnVictoryEnded?.Invoke(); break;
        }
    }
}
