namespace Content.Plays;

/// <summary>Looks from the camera whether the rider or the horse below him can be seen, bone by bone, past whatever and whoever stands there.</summary>
internal sealed class RiderCover
{
    private const float Most = 0.6f; // of a figure
    private const float Opaque = 0.5f;
    private const float Around = 24; // metres

    // Not those in the middle alone, which a pole would hide.
    private static readonly string[] Person =
        ["Eyes", "LeftBrow", "RightBrow", "Plait", "Chest", "LeftElbow", "RightElbow", "Hips", "LeftKnee", "RightKnee"];

    private static readonly string[] Animal =
        ["EarL", "EarR", "Neck1", "Neck2", "Tail1", "UpperLegFL", "UpperLegFR", "UpperLegBL", "UpperLegBR", "LowerLegFL", "LowerLegBR"];

    private static readonly string[] AnimalsFace = ["EarL", "EarR", "LidL", "LidR", "Jaw"];

    private readonly World _world;
    private readonly List<SceneObject[]> _figures = [];
    private readonly List<View> _around;

    public RiderCover(World world)
    {
        _world = world;
        var rider = world.Find<Player>()!;
        _figures.Add(BonesOf(rider.Object, Person));
        var horse = world.Find<RidingHorseActor>() is { RidingMoveController.IsMounted: true } mount ? mount.Object : rider.Object;
        if (horse != rider.Object) _figures.AddRange(BonesOf(horse, Animal), BonesOf(horse, AnimalsFace));
        var own = horse.All<View>().ToHashSet();
        _around = world.All<View>().FindAll(view => view is { Mesh: { } mesh } and ({ ShadesGround: true } or FigureView) && !own.Contains(view)
            && Vector3.Distance(view.Object.Position, horse.Position) < Around + mesh.Reach);
    }

    /// <summary>Names what hides most of one of them, if anything does.</summary>
    public string? Find()
    {
        var eye = _world.Views.Camera!.Object.Position;
        foreach (var figure in _figures)
        {
            var isHe = figure == _figures[0]; // his horse may be behind another one, over which he is seen himself
            var hiding = figure.Select(bone => _around.Find(view => (isHe || view is not FigureView) && Hides(view, eye, bone.Position)));
            var those = hiding.OfType<View>().ToList();
            if (those.Count <= figure.Length * Most) continue;
            var who = isHe ? "he" : figure.Length == AnimalsFace.Length ? "his horse's face" : "his horse";
            return $"{who} is behind {those[^1].Object.Path}";
        }
        return null;
    }

    private static SceneObject[] BonesOf(SceneObject figure, string[] names)
    {
        var animator = figure.All<Animator>().Find(one => one.Skeleton.Bones.Contains(names[0]) && one.Skeleton.Bones.Contains(names[^1]))!;
        return [.. names.Select(animator.Bone)];
    }

    /// <summary>Whether one does not see that point past it, as it is now.</summary>
    public static bool Hides(View view, Vector3 eye, Vector3 part)
    {
        if (!view.IsAlive() || view is not { IsWorking: true, Opacity: > Opaque, Mesh: { } mesh }) return false;
        var (from, to) = (view.Object.ToLocal(eye), view.Object.ToLocal(part));
        var nearest = Vector3.Lerp(from, to, Math.Clamp(Vector3.Dot(-from, to - from) / (to - from).LengthSquared(), 0, 1));
        return nearest.Length() < mesh.Reach && mesh.Meets(from, to);
    }
}
