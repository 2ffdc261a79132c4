namespace GameCore.Gameplay;

public sealed class JoystickInputProvider(World world) : IInputProvider
{
    private bool _isEnabled = true;

    public void Enable() => _isEnabled = true;

    public void Disable() => _isEnabled = false;

    public float GetAxis(string name) => !_isEnabled ? 0 : name switch
    {
        "Horizontal" => Axis(world.Input.Stick.X, Key.A, Key.D, Key.Left, Key.Right),
        "Vertical" => Axis(world.Input.Stick.Y, Key.S, Key.W, Key.Down, Key.Up),
        _ => 0,
    };

    /// <summary>Letters and arrows steer like the stick.</summary>
    private float Axis(float stick, Key less, Key more, Key otherLess, Key otherMore) =>
        Math.Clamp(stick + world.Input.Axis(less, more) + world.Input.Axis(otherLess, otherMore), -1, 1);
}
