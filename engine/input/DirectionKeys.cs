using System.Numerics;

namespace Engine;

/// <summary>Four keys that steer together.</summary>
public readonly record struct DirectionKeys(Key Up, Key Down, Key Left, Key Right)
{
    /// <summary>Right and up, each from -1 to 1.</summary>
    public Vector2 Read(Input input) => new(input.Axis(Left, Right), input.Axis(Down, Up));
}
