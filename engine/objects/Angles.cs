using System.Numerics;

namespace Engine;

/// <summary>Authored angles are degrees, turned in the order roll (z), pitch (x), yaw (y).</summary>
public static class Angles
{
    public const float PerTurn = 360;

    public static Quaternion Turn(float x, float y, float z) =>
        Quaternion.CreateFromYawPitchRoll(float.DegreesToRadians(y), float.DegreesToRadians(x), float.DegreesToRadians(z));

    public static Quaternion Turn(Vector3 degrees) => Turn(degrees.X, degrees.Y, degrees.Z);

    /// <summary>So many metres in the direction of a yaw.</summary>
    public static Vector3 Along(float yaw, float metres = 1) => Vector3.Transform(Vector3.UnitZ * metres, Turn(0, yaw, 0));

    /// <summary>The yaw of a direction, in degrees from -180 to 180.</summary>
    public static float YawOf(Vector3 direction) => float.RadiansToDegrees(MathF.Atan2(direction.X, direction.Z));

    /// <summary>Looks along a direction, upright. A direction without length looks along z.</summary>
    public static Quaternion Look(Vector3 direction)
    {
        var flat = MathF.Sqrt(direction.X * direction.X + direction.Z * direction.Z);
        return flat < 1e-6f && MathF.Abs(direction.Y) < 1e-6f ? Quaternion.Identity
            : Turn(-float.RadiansToDegrees(MathF.Atan2(direction.Y, flat)), YawOf(direction), 0);
    }

    /// <summary>The shortest way from one angle to another, from -180 to 180.</summary>
    public static float Between(float from, float to)
    {
        var way = (to - from) % PerTurn;
        return way > 180 ? way - PerTurn : way < -180 ? way + PerTurn : way;
    }

    /// <summary>One angle brought nearer to another, the shortest way and by so many degrees at most.</summary>
    public static float Toward(float from, float to, float most) => from + Math.Clamp(Between(from, to), -most, most);

    /// <summary>The angles of a rotation in degrees, as <see cref="Turn(Vector3)"/> takes them.</summary>
    public static Vector3 Of(Quaternion rotation)
    {
        var forward = Vector3.Transform(Vector3.UnitZ, rotation);
        var right = Vector3.Transform(Vector3.UnitX, rotation);
        var up = Vector3.Transform(Vector3.UnitY, rotation);
        var pitch = MathF.Asin(Math.Clamp(-forward.Y, -1, 1));
        return MathF.Abs(forward.Y) > 0.9999f
            ? new(float.RadiansToDegrees(pitch), float.RadiansToDegrees(MathF.Atan2(-right.Z, right.X)), 0)
            : new(float.RadiansToDegrees(pitch), YawOf(forward), float.RadiansToDegrees(MathF.Atan2(right.Y, up.Y)));
    }
}
