using System.Numerics;

namespace Engine;

/// <summary>What makes room is gone there alone: around whom the camera follows, and from him to the furthest that is to be seen.</summary>
internal readonly record struct Room(Vector3 From, Vector3 To, float HalfWidth)
{
    /// <summary>As frame.glsl knows it.</summary>
    public void Tell(ref FrameBlock frame, Camera camera)
    {
        var (size, view) = (frame.Screen.AsVector2(), frame.ViewProjection);
        Vector4 from = Vector4.Transform(new Vector4(From, 1), view), to = Vector4.Transform(new Vector4(To, 1), view);
        if (HalfWidth <= 0 || from.W <= 0 || to.W <= 0) return; // behind the eye
        Vector2 first = PixelOf(from), last = PixelOf(to);
        frame.Room = new(first, last.X, last.Y);
        frame.RoomAround = new(1 / (HalfWidth * camera.PixelsInMetre(from.W) * size.Y / camera.World.Input.Size.Y), from.W, to.W, 0);

        Vector2 PixelOf(Vector4 seen) => (seen.AsVector2() / seen.W + Vector2.One) * size / 2; // counted from the lower left one
    }
}
