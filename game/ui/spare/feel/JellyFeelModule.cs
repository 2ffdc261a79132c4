/*
 * Plays a jelly animation on the target, starting from its present local scale.
 */
namespace GameCore.Feel;

/// <summary>Squashes and stretches.</summary>
internal sealed class JellyFeelModule : TargetFeelModule
{
    private readonly JellyAnimation _jelly = new();

    public JellyParameters Jelly { get; init; } = new() { Enabled = true };

    /// <summary>
    /// Replaces the base exit, so the stop goes to _jelly and not to the tween that the base class
    /// keeps.
    /// </summary>
    public override void Exit(bool immediate) => _jelly.Stop();

    protected override Tween Play(SceneObject target) => _jelly.Play(target, Jelly, target.LocalScale);
}
