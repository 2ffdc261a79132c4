/*
 * Hands the pointer renderer functions for the target's place and availability instead of fixed
 * values, then completes without waiting for the target to be reached.
 */
namespace GameCore.Gameplay.Tasks;

/// <summary>Points at a target wherever it is.</summary>
internal sealed class AddPointerToTargetTask : TaskBase
{
    private IPointerRenderer _pointerRenderer = null!;

    public required ITaskTarget Target { get; init; }

    public override void StartTask()
    {
        _pointerRenderer.RenderPointerDynamic(Target.GetFocusTarget, () => Target.IsAvailable);
        CompleteTask();
    }

    [Inject]
    private void Construct(IPointerRenderer pointerRenderer) => _pointerRenderer = pointerRenderer;
}
