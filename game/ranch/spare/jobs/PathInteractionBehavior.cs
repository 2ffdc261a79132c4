/*
 * Moves a scene object, or a bone of the linked item, along a path and completes at its end.
 * StartInteraction picks the object and runs Follow; with nothing to move it throws before it
 * touches an earlier run.
 */
namespace GameCore.Gameplay.Interactable;

/// <summary>Carries something along a line to its end.</summary>
internal sealed class PathInteractionBehavior : InteractionBehaviorBase
{
    private readonly LoopCounter _passedLoops = new();
    private Routine _pathRoutine;

    public required SplinePathPlayer PathPlayer { get; init; }
    public TargetSource Source { get; init; }
    public SceneObject? Target { get; init; }
    public VirtualItemReference? VirtualItemReference { get; init; }
    public IReadOnlyList<ItemBoneSelector> ItemBones { get; init; } = [];

    public override void StartInteraction()
    {
        var moved = Source == TargetSource.World ? Target : VirtualItemReference?.GetBone(ItemBones);
        if (moved == null) throw new InvalidOperationException($"{Object.Path} has nothing to move.");
        // Ends a run still under way and empties the loop count, so that two runs never share the
        // counter.
        InterruptInteraction();
        _pathRoutine = Run(Follow(moved));
    }

    public override void InterruptInteraction()
    {
        _pathRoutine.Stop();
        _passedLoops.Clear();
    }

    private IEnumerator<Wait> Follow(SceneObject moved)
    {
        using var path = PathPlayer.DoPath(moved, _passedLoops);
        while (path.MoveNext()) yield return path.Current;
        CompleteInteraction();
    }
}
