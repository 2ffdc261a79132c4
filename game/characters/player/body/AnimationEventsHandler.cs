/*
 * Turns the names that the object's Animator reports from its clips into events that other code
 * can subscribe to. OnCreated hooks Tell to the Animator, and Tell raises the matching event; the
 * public Invoke methods raise the attack and horse ones without a clip.
 */
namespace GameCore.Gameplay;

/// <summary>Passes on what the clips of a character tell.</summary>
public sealed class AnimationEventsHandler : Component, IAnimationEventsHandler
{
    public event Action? OnAttackStart, OnAttackHit, OnAttackEnd, OnGetOnHorse, OnGetOffHorse;

    /// <summary>A foot has touched the ground.</summary>
    public event Action? OnStep;

    public void InvokeAttackStart() => OnAttackStart?.Invoke();

    public void InvokeAttackHit() => OnAttackHit?.Invoke();

    public void InvokeAttackEnd() => OnAttackEnd?.Invoke();

    public void InvokeGetOnHorse() => OnGetOnHorse?.Invoke();

    public void InvokeGetOffHorse() => OnGetOffHorse?.Invoke();

    protected override void OnCreated() => Object.Get<Animator>().Happened += Tell;

    private void Tell(string what)
    {
        // Names must match to the letter; an unknown one is passed over in silence.
        switch (what)
        {
            case "OnAttackStart": InvokeAttackStart(); break;
            case "OnAttackHit": InvokeAttackHit(); break;
            case "OnAttackEnd": InvokeAttackEnd(); break;
            case "OnGetOnHorse": InvokeGetOnHorse(); break;
            case "OnGetOffHorse": InvokeGetOffHorse(); break;
            case "Step": OnStep?.Invoke(); break;
        }
    }
}
