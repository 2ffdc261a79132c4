/// <summary>The test yard: every feature of the engine in one small place, to be tried by hand and by play.</summary>
public sealed class YardScene() : ScenePlan(Called)
{
    public const string Called = "Yard";

    public override void Build(Container container, SceneObject root)
    {
        root.AddChild("top").Add(new Spinner { DegreesASecond = 90 });
    }
}
