using Content.Art;
using Content.Horses;
using Content.Scenes;

namespace Content.Yard;

/// <summary>The whole herd side by side, and one horse at each age: to see what a change of looks does.</summary>
public sealed class HerdScene(Studio studio) : ScenePlan(Called)
{
    public const string Called = "Herd";

    private static readonly GrownStage[] Ages =
    [
        GrownStage.Child,
        GrownStage.Growing_0,
        GrownStage.Growing_1,
        GrownStage.Growing_2,
        GrownStage.Grown,
        GrownStage.Adult,
    ];

    public override void Build(Container container, SceneObject root)
    {
        new Countryside("herd", studio.Kit).Build(root, static _ => false);
        var looks = container.Get<IHorseStyleGeneratorService>();
        var template = new Template("Horse", one => container.Get<HorseTemplates>().AddFigure(one));
        foreach (var (name, place, look, stage) in Herd(container.Get<HorseStyles>()))
        {
            var horse = template.Build(root);
            horse.Name = name;
            horse.LocalPosition = place;
            horse.Yaw = 200 - 3 * place.X;
            horse.Enter(container);
            horse.Get<HorseVisualController>().SetVisualStyle(looks.GenerateStyleFrom(look));
            horse.Get<HorseVisualController>().SetGrowingStageImmediately(stage);
        }
        var eye = root.AddChild("Eye");
        var from = new Vector3(0, 9.5f, -23);
        var at = new Vector3(0, 0.9f, 0.8f);
        eye.LookFrom(from, at);
        eye.Add(new Camera { FieldOfView = 23, Interest = Vector3.Distance(from, at) });
    }

    private static IEnumerable<(string Name, Vector3 Place, HorseStyleData Look, GrownStage Stage)> Herd(HorseStyles styles)
    {
        const int InRow = 9;
        HorseStyleData[] looks =
        [
            styles.Mary,
            styles.Storm,
            styles.Penny,
            styles.Bramble,
            styles.Star,
            styles.Pepper,
            styles.Clover,
            styles.Biscuit,
            .. styles.Visitors.Styles,
            .. styles.VipVisitors.Styles,
        ];
        for (var i = 0; i < looks.Length; i++)
        {
            var row = i / InRow;
            yield return (looks[i].UniqueID, new((i % InRow - InRow / 2) * 2 + row % 2, 0, row * 2.5f - 1), looks[i], GrownStage.Adult);
        }
        for (var i = 0; i < Ages.Length; i++) yield return (Ages[i].ToString(), new(i * 2.1f - 5, 0, -4.4f), styles.Penny, Ages[i]);
    }
}
