namespace Engine;

/// <summary>Leads from one state, or from any, to another. Conditions are asked in their order.</summary>
/// <param name="From">Null for any other state.</param>
/// <param name="To">Where it leads.</param>
/// <param name="When">
/// What must hold. <see cref="Animator.Take"/> uses a trigger up. While a clip loops, it may depend only on what the figure was told.
/// </param>
/// <param name="Fade">Seconds in which one goes over into the other.</param>
/// <param name="AtEnd">Waits until the clip has run through.</param>
public sealed record MotionStep(string? From, string To, Func<Animator, bool>? When = null, float Fade = 0.15f, bool AtEnd = false)
{
    internal bool Leaves(MotionState state) => From == null ? To != state.Name : From == state.Name;
}
