using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>What every shader of the world knows, the same as in frame.glsl.</summary>
[StructLayout(LayoutKind.Sequential)]
internal struct FrameBlock
{
    public Matrix4x4 ViewProjection, ViewRays, SunProjection;
    public Vector4 Eye, SunDirection, SunColor, SkyColor, GroundColor, LampColor, FogColor, Screen, Land, Room;
    public InlineArray4<Vector4> Ways;

    public FrameBlock(Light light, in Matrix4x4 view, Camera camera, Vector2 size)
    {
        const int Hour = 3600; // the time begins anew before single precision makes it coarse
        var eye = camera.Object.Position;
        var time = (float)(camera.World.Clock.Time % Hour);
        ViewProjection = view;
        Matrix4x4.Invert(view, out ViewRays);
        Eye = new(eye, time);
        Screen = new(size, camera.Near, camera.Far);
        SunDirection = new(light.Sun, 0);
        SunColor = new(light.SunColor, 0);
        SkyColor = new(light.SkyColor, 0);
        GroundColor = new(light.GroundColor, 0);
        LampColor = new(light.Lamps, 0);
        FogColor = new(light.HazeColor, 0);
    }

    /// <summary>What the sun sees of all that lies in a round spot and in a camera's picture, which is little more than half of the spot.</summary>
    public static Matrix4x4 SunView(Vector3 sun, Vector3 middle, float reach, float texels, Vector3 eye, in Matrix4x4 viewRays)
    {
        const float Step = 0.5f; // metres: or the shadows' edges would crawl whenever the camera comes a little nearer
        const float Below = 1.5f; // metres from the spot's middle down to the lowest ground
        var toSun = ToSun(sun);
        var (spot, half) = (Vector3.Transform(middle, toSun), new Vector3(reach));
        var low = Vector3.Clamp(Vector3.Transform(eye, toSun), spot - half, spot + half);
        var high = low;
        for (var corner = 0; corner < 4; corner++)
        {
            var end = Vector4.Transform(new Vector4((corner & 1) * 2 - 1, (corner & 2) - 1, 1, 1), viewRays);
            var ray = end.AsVector3() / end.W - eye;
            var ground = ray.Y < 0 ? MathF.Min((middle.Y - Below - eye.Y) / ray.Y, 1) : 1;
            var seen = Vector3.Clamp(Vector3.Transform(eye + ray * ground, toSun), spot - half, spot + half);
            (low, high) = (Vector3.Min(low, seen), Vector3.Max(high, seen));
        }
        var (x, y) = ((low.X + high.X) / 2, (low.Y + high.Y) / 2);
        var needed = MathF.Ceiling(MathF.Max(high.X - low.X, high.Y - low.Y) / 2 / Step) * Step;
        return SunView(toSun, new(x, y, spot.Z), needed, reach, texels);
    }

    /// <summary>The sun's view of a round spot of the world.</summary>
    public static Matrix4x4 SunView(Vector3 sun, Vector3 middle, float reach, float texels)
    {
        var toSun = ToSun(sun);
        return SunView(toSun, Vector3.Transform(middle, toSun), reach, reach, texels);
    }

    private static Matrix4x4 ToSun(Vector3 sun)
    {
        const float Distance = 60; // metres to the sun's eye
        return Matrix4x4.CreateLookAtLeftHanded(sun * Distance, default, Vector3.UnitY);
    }

    private static Matrix4x4 SunView(in Matrix4x4 toSun, Vector3 p, float reach, float depth, float texels)
    {
        const float Beyond = 30; // metres: how far before the spot things still cast shadows on it
        var texel = 2 * reach / MathF.Max(texels, 1); // whole steps only, or the shadows' edges would crawl as the camera moves
        var (x, y) = (MathF.Round(p.X / texel) * texel, MathF.Round(p.Y / texel) * texel);
        return toSun * Matrix4x4.CreateOrthographicOffCenterLeftHanded(x - reach, x + reach, y - reach, y + reach, p.Z - depth - Beyond, p.Z + depth + Beyond);
    }
}
