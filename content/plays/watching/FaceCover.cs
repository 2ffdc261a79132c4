using Content.Interface;

namespace Content.Plays;

/// <summary>
/// Looks from the camera whether a horse's face can be seen: past whoever and whatever stands there, past prices and words, and whole in the picture.
/// </summary>
internal sealed class FaceCover(World world, SceneObject horse)
{
    private const float Most = 0.5f; // of its face
    private const float HalfFace = 0.22f; // metres
    private const float FromBehind = 125; // degrees between its look and the way to the camera

    private static readonly string[] Face = ["EarL", "EarR", "LidL", "LidR", "Jaw"];

    private readonly Animator _figure = FindFigure(horse)!;
    private readonly HashSet<View> _own = [.. horse.All<View>()];

    public static bool HasFace(SceneObject one) => FindFigure(one) != null;

    private static Animator? FindFigure(SceneObject one) => one.All<Animator>().Find(static one => one.Skeleton.Bones.Contains(Face[0]));

    /// <summary>Whether that one stands before any of it.</summary>
    public bool IsBehind(SceneObject one)
    {
        var eye = world.Views.Camera!.Object.Position;
        return one.All<View>().Exists(view => Array.Exists(Face, bone => RiderCover.Hides(view, eye, _figure.Bone(bone).Position)));
    }

    /// <summary>Whether the edge of the picture cuts it off.</summary>
    public bool IsCut => Find(world.Views.Camera!, Middle) is not { } box || KeepsOffHud.IsCut(world, box);

    private Vector3 Middle => Parts.Aggregate(static (sum, one) => sum + one) / Face.Length;

    private Vector3[] Parts => Array.ConvertAll(Face, bone => _figure.Bone(bone).Position);

    /// <summary>Names what hides it, if anything does.</summary>
    public string? Find()
    {
        var camera = world.Views.Camera!;
        var eye = camera.Object.Position;
        var parts = Parts;
        if (MathF.Abs(Angles.Between(_figure.Object.Yaw, Angles.YawOf(eye - Middle))) > FromBehind) return "her back";
        if (IsCut || Find(camera, Middle) is not { } box) return "the edge of the picture";
        if (world.Find<HudEdges>()?.Touches(box) == true) return "a panel";
        if (world.All<Readable>().Find(plate => plate.Box.Overlap(box) is { Width: > 0, Height: > 0 }) is { } words) return words.Object.Path;
        var around = world.All<View>().FindAll(view => view is { ShadesGround: true } or FigureView && !_own.Contains(view));
        var hiding = parts.Select(part => around.Find(view => RiderCover.Hides(view, eye, part))).OfType<View>().ToList();
        return hiding.Count > Most * parts.Length ? hiding[^1].Object.Path : null;
    }

    private static Rect? Find(Camera camera, Vector3 middle)
    {
        var seen = camera.ToScreen(middle);
        var size = 2 * HalfFace * camera.PixelsInMetre(seen.Z);
        return seen.Z > 0 ? Rect.Around(seen.AsVector2(), size, size) : null;
    }
}
