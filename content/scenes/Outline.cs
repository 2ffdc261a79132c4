namespace Content.Scenes;

/// <summary>The ground that something takes, from one corner to the other as it sees them itself.</summary>
internal readonly record struct Outline(SceneObject Of, Vector3 Low, Vector3 High)
{
    public static Outline Around(Obstacle solid) =>
        new(solid.Object, solid.Shape.Center - solid.Shape.Size / 2, solid.Shape.Center + solid.Shape.Size / 2);

    public bool Holds(Vector3 spot, float berth)
    {
        var at = Of.ToLocal(spot);
        return at.X > Low.X - berth && at.X < High.X + berth && at.Z > Low.Z - berth && at.Z < High.Z + berth;
    }
}
