/*
 * Passes on touches and releases from DefaultInputs, which it creates, starts at once and disposes
 * of.
 */
namespace Kestrum.Core.Input;

internal sealed class InputBasicService : IInputBasicService, IDisposable
{
    private readonly DefaultInputs _defaultInputs;

    public InputBasicService(World world)
    {
        _defaultInputs = new(world);
        _defaultInputs.PrimaryTouchStarted += TouchPrimary;
        _defaultInputs.PrimaryTouchCanceled += ReleasePrimary;
        // Listening starts last, when both handlers are attached.
        Enable();
    }

    public event Action? OnTouch, OnRelease;

    public Vector2 GetTouchPosition() => _defaultInputs.PrimaryPosition;

    public Vector2 GetMovementVector() => _defaultInputs.Movement;

    public void Enable() => _defaultInputs.Enable();

    /// <summary>
    /// Stops only the events; position and movement can still be read.
    /// </summary>
    public void Disable() => _defaultInputs.Disable();

    public void Dispose() => _defaultInputs.Dispose();

    private void TouchPrimary() => OnTouch?.Invoke();

    private void ReleasePrimary() => OnRelease?.Invoke();
}
