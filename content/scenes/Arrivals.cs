namespace Content.Scenes;

/// <summary>Where the rider arrives in a scene: at its start, or in front of the door that he has come through.</summary>
internal static class Arrivals
{
    private const float InFront = 2.8f, NearStart = 8; // a door beside the start needs no point of its own

    public static string From(string scene) => $"From {scene}";

    public static SceneSpawnPointsService Build(SceneObject root, Scenery scenery)
    {
        List<PointEntry> points = [new("Default", Put(root, "Default", scenery.StartPosition, 0))];
        foreach (var door in scenery.Marks)
        {
            if (!door.Kind.IsEntrance || Vector2.Distance(door.At, scenery.Start) < NearStart) continue;
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(door.Place.Yaw));
            var threshold = door.Kind == MarkKind.Gate ? door.Place.At : door.At;
            var before = scenery.Relief.OnGround(threshold + new Vector2(sin, cos) * InFront);
            points.Add(new(From(door.What), Put(root, From(door.What), before, door.Place.Yaw)));
        }
        return root.Add(new SceneSpawnPointsService { Points = points });
    }

    private static SceneObject Put(SceneObject root, string name, Vector3 at, float yaw) => root.AddChild(name, at, Angles.Turn(0, yaw, 0));
}
