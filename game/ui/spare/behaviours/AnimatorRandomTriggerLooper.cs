/*
 * Runs a routine that waits a random time and then sets a trigger on the animator, over and over.
 * Play and Stop record the wish in _isPlaying, and OnEnabled uses it to start the routine again.
 */
namespace GameCore.Animation;

/// <summary>Sets off an animation at random moments.</summary>
internal sealed class AnimatorRandomTriggerLooper : Component
{
    private Routine _loop;
    private bool _isPlaying; // also while its object is switched off, which ends the routine

    public Animator? Animator { get; init; }
    public string TriggerName { get; init; } = "";
    public float MinDelay { get; init; } = 1;
    public float MaxDelay { get; init; } = 3;
    public bool PlayOnStart { get; init; } = true;

    public void Play()
    {
        if (_loop.IsRunning) return;
        if (TriggerName == "") throw new InvalidOperationException("AnimatorRandomTriggerLooper: Trigger name is empty.");
        var animator = Animator ?? Object.Find<Animator>() ?? throw new InvalidOperationException("AnimatorRandomTriggerLooper: Animator is null.");
        // Set after the checks, so a Play that throws leaves no wish behind, and before IsWorking
        // is asked, so a Play while switched off takes effect on the next enabling.
        _isPlaying = true;
        if (IsWorking) _loop = Run(Loop(animator));
    }

    public void Stop()
    {
        _isPlaying = false;
        _loop.Stop();
    }

    protected override void OnEnabled()
    {
        if (_isPlaying) Play();
    }

    protected override void OnStarted()
    {
        if (PlayOnStart) Play();
    }

    private IEnumerator<Wait> Loop(Animator animator)
    {
        while (true)
        {
            // Drawn anew each round, and waited for before the first trigger too.
            yield return Wait.Seconds(new Vector2(MinDelay, MaxDelay).GetRandom(World.LookChance));
            animator.SetTrigger(new(TriggerName));
        }
    }
}
