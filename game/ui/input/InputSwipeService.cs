namespace Kestrum.Core.Input;

internal sealed class InputSwipeService : IInputSwipeService, IDisposable
{
    private const float Shortest = 0.00001f;

    private readonly IInputBasicService _inputBasic;
    private readonly ISwipeDirectionsService _swipeDirectionsService;
    private Vector2 _startTouchPosition;

    public InputSwipeService(IInputBasicService inputBasic, ISwipeDirectionsService swipeDirectionsService)
    {
        _inputBasic = inputBasic;
        _swipeDirectionsService = swipeDirectionsService;
        inputBasic.OnTouch += Begin;
        inputBasic.OnRelease += End;
    }

    public event Action<SwipeData>? OnSwipe;

    public void Dispose()
    {
        _inputBasic.OnTouch -= Begin;
        _inputBasic.OnRelease -= End;
    }

    private void Begin() => _startTouchPosition = _inputBasic.GetTouchPosition();

    private void End()
    {
        var end = _inputBasic.GetTouchPosition();
        var way = end - _startTouchPosition;
        var direction = _swipeDirectionsService.FindSwipe(way.Length() > Shortest ? Vector2.Normalize(way) : default);
        OnSwipe?.Invoke(new(_startTouchPosition, end, direction));
    }
}
