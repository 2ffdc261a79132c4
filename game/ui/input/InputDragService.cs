namespace Kestrum.Core.Input;

public sealed class InputDragService : IInputDragService
{
    private readonly World _world;
    private readonly IInputBasicService _inputBasicService;
    private bool _isDragging;

    public InputDragService(World world, IInputBasicService inputBasicService)
    {
        (_world, _inputBasicService) = (world, inputBasicService);
        inputBasicService.OnTouch += () => world.Routines.Start(Drag());
        inputBasicService.OnRelease += () => _isDragging = false;
    }

    public event Action<Vector2>? OnDragAction;

    private IEnumerator<Wait> Drag()
    {
        _isDragging = true;
        var last = _inputBasicService.GetTouchPosition();
        while (true)
        {
            yield return Wait.Frame;
            if (!_isDragging) yield break;
            var current = _inputBasicService.GetTouchPosition();
            if (current == last) continue;
            OnDragAction?.Invoke((current - last) / _world.Input.Size);
            last = current;
        }
    }
}
