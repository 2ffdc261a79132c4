/*
 * Passes on the axes of SimpleInput while enabled, as it is from the start, and otherwise reads 0.
 */
namespace GameCore.Gameplay;

internal sealed class JoystickInputProvider(SimpleInput input) : IInputProvider
{
    private bool _isEnabled = true;

    public void Enable() => _isEnabled = true;

    public void Disable() => _isEnabled = false;

    public float GetAxis(string name) => _isEnabled ? input.GetAxis(name) : 0;
}
