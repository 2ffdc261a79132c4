/*
 * Stays at 0 of 1, so it never completes, and being unavailable it gives line and arrow no
 * waypoint.
 */
namespace GameCore.Gameplay.Tasks;

internal sealed class BlockerTaskTarget : TaskTargetBase
{
    public override int MaxProgress => 1;

    public override int Progress => 0;

    public override bool IsAvailable => false;

    protected override void Start() { }

    protected override void Stop() { }

    protected override SceneObject? GetFocusTransform() => null;
}
