/*
 * Samples a fixed movement at any time and reports the events that a stretch of time runs over.
 */
namespace Engine;

/// <summary>A movement that is always the same, with events at fixed moments.</summary>
public class Clip(string name, float length, bool loops, Sampler sample, params ClipEvent[] events) : Motion
{
    public string Name => name;
    public override float Length => length;
    public override bool Loops => loops;

    /// <summary>
    /// A loop wraps: with length 2, time 5 becomes 1. Otherwise time is held at the ends.
    /// </summary>
    public void Sample(Span<float> pose, float time) => sample(pose, loops ? time - length * MathF.Floor(time / length) : Math.Clamp(time, 0, length));

    public override void Sample(Animator animator, float time, Span<float> pose) => Sample(pose, time);

    public override void Pass(Animator animator, float from, float to)
    {
        var changes = animator.Changes;
        foreach (var one in events)
        {
            var isAtVeryStart = one.Time <= 0 && from <= 0;
            // An event at from was told by the stretch before, so it is left out; one at 0 has no
            // stretch before it.
            if (one.Time <= from && !isAtVeryStart || one.Time > to) continue;
            animator.Report(one.Name);
            if (animator.Changes != changes) return; // a listener has led the figure elsewhere
        }
    }

    public override string ToString() => name;
}
