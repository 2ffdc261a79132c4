/*
 * Counts the looks away that no completed return has matched yet, driven by the camera's three
 * blend events. The input comes back only when the last one is ending. Dispose drops the
 * subscriptions and the pending tween, but leaves the input as it stands.
 */
namespace GameCore.Gameplay;

/// <summary>
/// The rider stands while the camera looks elsewhere. He may walk again a little before it is back, unless another look has
/// begun meanwhile.
/// </summary>
internal sealed class CameraInputBlocker : IDisposable
{
    private const float EarlyReturn = 1;

    private readonly World _world;
    private readonly IInputProvider _input;
    private readonly ICameraController _camera;
    private int _focusBlends;
    private Tween _return;

    public CameraInputBlocker(World world, IInputProvider input, ICameraController camera)
    {
        _world = world;
        _input = input;
        _camera = camera;
        camera.OnBlendToFocusStarted += Block;
        camera.OnBlendToFollowStarted += ScheduleReturn;
        camera.OnBlendToFollowCompleted += Return;
    }

    public void Dispose()
    {
        _camera.OnBlendToFocusStarted -= Block;
        _camera.OnBlendToFollowStarted -= ScheduleReturn;
        _camera.OnBlendToFollowCompleted -= Return;
        _return.Stop();
    }

    public void ForceUnlock()
    {
        _focusBlends = 0;
        Unlock();
    }

    private void Block()
    {
        _focusBlends++;
        _return.Stop();
        _input.Disable();
    }

    private void ScheduleReturn(float duration)
    {
        _return.Stop();
        if (_focusBlends != 1) return;
        // A blend of 1.5 seconds gives the input back after 0.5; one of 1 second or less does so
        // at once.
        if (duration > EarlyReturn) _return = _world.Tweens.Call(duration - EarlyReturn, _input.Enable);
        else _input.Enable();
    }

    private void Return()
    {
        // ForceUnlock may have set the count to 0 already, so a later completion must not take it
        // below.
        if (_focusBlends > 0 && --_focusBlends == 0) Unlock();
    }

    private void Unlock()
    {
        _return.Stop();
        _input.Enable();
    }
}
