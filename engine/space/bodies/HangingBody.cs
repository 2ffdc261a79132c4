using System.Numerics;

namespace Engine;

/// <summary>Hangs from its object's place and swings about its x axis when it is pushed, less and less. At rest it costs nothing.</summary>
public sealed class HangingBody : Component
{
    private const float Gravity = 9.81f, Damping = 0.7f, Rest = 0.005f, Fastest = 2.5f;

    private Routine _swinging;
    private float _angle, _speed; // radians, and radians a second

    /// <summary>Metres down to its weight.</summary>
    public float Length { get; init; } = 1;

    public float Mass { get; init; } = 1;

    /// <summary>Only what goes along its way counts.</summary>
    public void Push(Vector3 impulse)
    {
        if (!IsWorking) return;
        var ahead = Object.Parent?.Forward ?? Vector3.UnitZ;
        _speed = Math.Clamp(_speed - Vector3.Dot(impulse, ahead) / Mass / Length, -Fastest, Fastest);
        World.Routines.TryStart(ref _swinging, Swing(), Object);
    }

    private IEnumerator<Wait> Swing()
    {
        while (MathF.Abs(_angle) + MathF.Abs(_speed) > Rest)
        {
            _speed -= (Gravity / Length * MathF.Sin(_angle) + Damping * _speed) * World.Clock.Delta;
            _angle += _speed * World.Clock.Delta;
            Object.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitX, _angle);
            yield return Wait.Frame;
        }
    }
}
