using System.Numerics;

namespace Engine;

/// <summary>Looks from its object along its forward direction.</summary>
public class Camera : Component
{
    private Matrix4x4 _matrix;
    private (int Place, float FieldOfView, float Aspect, float Near, float Far) _taken = (-1, 0, 0, 0, 0); // what the matrix was made of

    /// <summary>The upright angle of the picture, in degrees.</summary>
    public float FieldOfView { get; set; } = 40;

    public float Near { get; set; } = 0.5f;
    public float Far { get; set; } = 160;

    /// <summary>How many metres ahead lies what the picture is about: shadows are sharpest there, and haze begins beyond.</summary>
    public float Interest { get; set; } = 17;

    public Fog? Fog { get; set; }

    /// <summary>Width by height of the picture.</summary>
    public virtual float Aspect => World.Input.Size.X / MathF.Max(World.Input.Size.Y, 1);

    /// <summary>From the world to the picture.</summary>
    public Matrix4x4 Matrix
    {
        get
        {
            var now = (Object.PlaceVersion, FieldOfView, Aspect, Near, Far);
            if (now == _taken) return _matrix;
            _taken = now;
            return _matrix = Matrix4x4.CreateLookToLeftHanded(Object.Position, Object.Forward, Object.Up)
                * Matrix4x4.CreatePerspectiveFieldOfViewLeftHanded(float.DegreesToRadians(FieldOfView), MathF.Max(Aspect, 0.01f), Near, Far);
        }
    }

    /// <summary>Where a point of the world appears: x and y from 0 to 1, from the lower left corner, z is its distance ahead.</summary>
    public Vector3 ToView(Vector3 point)
    {
        var p = Vector4.Transform(new Vector4(point, 1), Matrix);
        var w = MathF.Abs(p.W) < 1e-6f ? 1e-6f : p.W;
        return new(p.X / w / 2 + 0.5f, p.Y / w / 2 + 0.5f, p.W);
    }

    /// <summary>Where a point of the world appears in the window, in pixels from its upper left corner; z is its distance ahead.</summary>
    public Vector3 ToScreen(Vector3 point)
    {
        var view = ToView(point);
        return new(view.X * World.Input.Size.X, (1 - view.Y) * World.Input.Size.Y, view.Z);
    }

    /// <summary>The ray through a pixel of the window: where it starts, and its direction.</summary>
    public (Vector3 From, Vector3 Along) Ray(Vector2 pixel)
    {
        Matrix4x4.Invert(Matrix, out var back);
        var end = Vector4.Transform(new Vector4(pixel.X / World.Input.Size.X * 2 - 1, 1 - pixel.Y / World.Input.Size.Y * 2, 1, 1), back);
        var from = Object.Position;
        return (from, Vector3.Normalize(end.AsVector3() / end.W - from));
    }

    /// <summary>The point of the world behind a pixel of the window that lies so many metres ahead.</summary>
    public Vector3 At(Vector2 pixel, float ahead)
    {
        var (from, along) = Ray(pixel);
        return from + along * (ahead / Vector3.Dot(along, Object.Forward));
    }

    /// <summary>How large a metre appears in the window so many metres ahead.</summary>
    public float PixelsInMetre(float ahead) => World.Input.Size.Y / (2 * ahead * MathF.Tan(float.DegreesToRadians(FieldOfView / 2)));

    protected override void OnEnabled() => World.Views.Add(this);

    protected override void OnDisabled() => World.Views.Remove(this);
}
