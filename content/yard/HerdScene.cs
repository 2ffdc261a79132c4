using Content.Horses;

/// <summary>Twenty horses side by side, a column for each rarity, and one horse at each age: to see what a change of looks does.</summary>
public sealed class HerdScene() : ScenePlan(Called)
{
    public const string Called = "Herd";

    public override void Build(Container container, SceneObject root)
    {
        var looks = container.Get<IHorseStyleGeneratorService>();
        var template = new Template("Horse", one => container.Get<HorseTemplates>().AddFigure(one));
        foreach (var (name, place, look, stage) in Herd(container))
        {
            var horse = template.Build(root);
            (horse.Name, horse.LocalPosition, horse.Yaw) = (name, place, 205);
            horse.Enter(container);
            horse.Get<HorseVisualController>().SetVisualStyle(looks.GenerateStyleFrom(look));
            horse.Get<HorseVisualController>().SetGrowingStageImmediately(stage);
        }
        var eye = root.AddChild("Eye");
        eye.Add(new Camera { FieldOfView = 19, Interest = 33 });
        eye.Place(new(0, 13, -32), Angles.Look(new Vector3(0, 0.6f, 0.6f) - new Vector3(0, 13, -32)));
    }

    private static IEnumerable<(string Name, Vector3 Place, HorseStyleData Look, GrownStage Stage)> Herd(Container container)
    {
        var styles = container.Get<HorseStyles>();
        HorseStyleData[] looks = [styles.Mary, styles.Storm, styles.Penny, styles.Bramble, styles.Star, styles.Pepper, styles.Clover, styles.Biscuit, .. styles.Visitors.Styles, .. styles.VipVisitors.Styles];
        for (var i = 0; i < looks.Length; i++) yield return (looks[i].UniqueID, new(i % 7 * 2.6f - 7.8f, 0, i / 7 * 3.4f - 1), looks[i], GrownStage.Adult);
        GrownStage[] ages = [GrownStage.Child, GrownStage.Growing_0, GrownStage.Growing_1, GrownStage.Growing_2, GrownStage.Grown, GrownStage.Adult];
        for (var i = 0; i < ages.Length; i++) yield return (ages[i].ToString(), new(i * 2.2f - 5.5f, 0, -4.5f), styles.Penny, ages[i]);
    }
}
