namespace Content.Templates;

/// <summary>What areas, doors and piles notice of a figure.</summary>
internal static class Touchable
{
    /// <summary>Without a size, it is that of a person.</summary>
    public static Interactor Add(SceneObject figure, InteractionEntityType who, float radius = 0.3f, float height = 1.7f)
    {
        var touch = figure.AddChild("Touch");
        touch.Add(new Trigger { Shape = Shape.Cylinder(radius, height) });
        return touch.Add(new Interactor { EntityType = who });
    }
}
