/*
 * Stops the pointer renderer and completes within the same StartTask call, so the script goes on
 * without waiting.
 */
namespace GameCore.Gameplay.Tasks;

internal sealed class HidePointerTask : TaskBase
{
    private IPointerRenderer _pointerRenderer = null!;

    public override void StartTask()
    {
        _pointerRenderer.StopRender();
        CompleteTask();
    }

    [Inject]
    private void Construct(IPointerRenderer pointerRenderer) => _pointerRenderer = pointerRenderer;
}
