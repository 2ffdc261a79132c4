using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>What every shader of the world knows, the same as in frame.glsl.</summary>
[StructLayout(LayoutKind.Sequential)]
internal struct FrameBlock
{
    public Matrix4x4 ViewProjection, ViewRays, SunProjection;
    public Vector4 Eye, SunDirection, SunColor, SkyColor, GroundColor, LampColor, FogColor, Screen, Land;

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

    /// <summary>The sun's view of a round spot of the world.</summary>
    public static Matrix4x4 SunView(Vector3 sun, Vector3 middle, float reach, float texels)
    {
        const float Distance = 60, Beyond = 30; // metres: to the sun's eye, and how far before the spot things still cast shadows on it
        var toSun = Matrix4x4.CreateLookAtLeftHanded(sun * Distance, default, Vector3.UnitY);
        var p = Vector3.Transform(middle, toSun);
        var texel = 2 * reach / MathF.Max(texels, 1); // whole steps only, or the shadows' edges would crawl as the camera moves
        var (x, y) = (MathF.Round(p.X / texel) * texel, MathF.Round(p.Y / texel) * texel);
        return toSun * Matrix4x4.CreateOrthographicOffCenterLeftHanded(x - reach, x + reach, y - reach, y + reach, p.Z - reach - Beyond, p.Z + reach + Beyond);
    }
}
