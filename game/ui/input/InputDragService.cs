/*
 * Reports how the pointer moves between a touch and its release, through a routine that looks once
 * a frame.
 */
namespace Kestrum.Core.Input;

internal sealed class InputDragService : IInputDragService
{
    private readonly World _world;
    private readonly IInputBasicService _inputBasicService;
    private Routine _drag;

    public InputDragService(World world, IInputBasicService inputBasicService)
    {
        _world = world;
        _inputBasicService = inputBasicService;
        // A new touch takes the place of a drag still running, so that two do not report the same
        // movement.
        inputBasicService.OnTouch += () => world.Routines.Replace(ref _drag, Drag());
        inputBasicService.OnRelease += () => _drag.Stop();
    }

    public event Action<Vector2>? OnDragAction;

    private IEnumerator<Wait> Drag()
    {
        var last = _inputBasicService.GetTouchPosition();
        while (true)
        {
            yield return Wait.Frame;
            var current = _inputBasicService.GetTouchPosition();
            if (current == last) continue;
            // A move of 108 pixels in a window 1080 wide gives 0.1 across.
            OnDragAction?.Invoke((current - last) / _world.Input.Size);
            last = current;
        }
    }
}
