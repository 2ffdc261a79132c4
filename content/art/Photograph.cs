namespace Content.Art;

/// <summary>Pictures of single things, for cards and the mission panel.</summary>
public static class Photograph
{
    private const float Angle = 15; // degrees

    private static readonly Vector3 From = Vector3.Normalize(new(-0.5f, 0.55f, -1));
    private static readonly Quaternion Sight = Angles.Look(-From);

    /// <summary>Takes one in an empty world, which may be used for several. The thing fills it.</summary>
    public static Sprite Of(string name, Mesh mesh, World studio)
    {
        var (low, high) = Seen(mesh);
        var width = MathF.Max(high.X - low.X, high.Y - low.Y);
        var away = width / 2 / MathF.Tan(float.DegreesToRadians(Angle / 2));
        var thing = studio.Lasting.AddChild("Thing");
        thing.Add(new View(mesh));
        var camera = studio.Lasting.AddChild("Camera").Add(
            new PictureCamera(Sprite.IconSize, Sprite.IconSize) { Subject = thing, FieldOfView = Angle, Near = 0.1f });
        camera.Object.Place(Vector3.Transform((low + high) / 2, Sight) + From * away, Sight);
        camera.Draw();
        return Sprite.Of(name, camera.Picture);
    }

    /// <summary>The corners of what the camera sees of it: to the right, up and away.</summary>
    private static (Vector3 Low, Vector3 High) Seen(Mesh mesh)
    {
        var (low, high) = (new Vector3(float.MaxValue), new Vector3(float.MinValue));
        var turned = Quaternion.Inverse(Sight);
        foreach (ref readonly var vertex in mesh.Vertices.AsSpan())
        {
            var spot = Vector3.Transform(vertex.Position, turned);
            (low, high) = (Vector3.Min(low, spot), Vector3.Max(high, spot));
        }
        return (low, high);
    }
}
