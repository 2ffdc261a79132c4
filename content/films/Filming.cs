using Content.Art;
using Content.Horses;
using Content.Scenes;

namespace Content.Films;

/// <summary>Takes the pictures of a comic. They are staged in a world of their own, of which nothing is left afterwards.</summary>
public static class Filming
{
    private const int Width = 960, Height = 720, StepsAFrame = 20;
    private const float Step = 1 / 30f;

    /// <summary>One after the other, in a country as it looks during a mission; never much of it in one frame.</summary>
    public static IEnumerator<Wait> Take(World game, ComicPlan plan, Action<Picture> finished)
    {
        using var world = StudioOf(game);
        var eye = world.Lasting.AddChild("Eye");
        foreach (var (number, shot) in plan.Shots(game.Container, StageOf(game, plan, world)).Index())
        {
            var mayWait = number > 0; // the first panel is about to be seen
            if (mayWait) yield return Wait.Frame;
            world.Views.Light = shot.Light;
            var set = world.Lasting.AddChild("Set");
            shot.Fill(set);
            for (var (time, steps) = (0f, 1); time < shot.Seconds; time += Step, steps++)
            {
                world.Step(Step);
                if (mayWait && steps % StepsAFrame == 0) yield return Wait.Frame;
            }
            var camera = eye.Add(new PictureCamera(Width, Height) { FieldOfView = shot.Angle, Interest = Vector3.Distance(shot.From, shot.At) });
            eye.LookFrom(shot.From, shot.At);
            camera.Draw();
            finished(camera.Picture);
            set.Destroy();
        }
    }

    /// <summary>Puts up the country of a comic.</summary>
    public static SceneryStage StageOf(World game, ComicPlan plan, World studio)
    {
        var stage = CountryOf(game, plan.Country).Build(studio.Lasting, static _ => false);
        stage.Show(plan.Mission);
        return stage;
    }

    /// <summary>With the pools that horses need.</summary>
    public static World StudioOf(World game)
    {
        var studio = game.OpenStudio();
        new PoolInstaller().Install(studio.Container);
        return studio;
    }

    /// <summary>The one of the scene in play, if that is it: to make one takes a while.</summary>
    private static Countryside CountryOf(World game, string name) =>
        game.Scenes.Current?.Container.Find<Countryside>() is { } here && here.Scenery.Name == name ? here : new(name, game.Container.Get<Studio>().Kit);

    public static Animator PutHorse(Container game, SceneObject set, HorseStyleData look, Vector3 place, float yaw, GrownStage age = GrownStage.Adult)
    {
        var horse = PutFigure(game, set, place, yaw);
        horse.SetVisualStyle(game.Get<IHorseStyleGeneratorService>().GenerateStyleFrom(look));
        horse.SetGrowingStageImmediately(age);
        return horse.Root;
    }

    /// <summary>The one that the player rides, with all that she wears.</summary>
    public static Animator PutOwnHorse(Container game, SceneObject set, Vector3 place, float yaw)
    {
        if (!game.Get<IStableService>().TryGetDefaultHorse(out var own)) return PutHorse(game, set, game.Get<HorseStyles>().Mary, place, yaw);
        var horse = PutFigure(game, set, place, yaw);
        horse.SetVisualStyle(game.Get<IHorseStyleGeneratorService>().GenerateStyleFrom(own));
        horse.SetGrowingStageImmediately(own.Personal.GrownStage);
        game.Get<Wardrobe>().Dress(horse, own.UniqueID);
        return horse.Root;
    }

    public static SceneObject Put(SceneObject set, Template template, Vector3 place, float yaw) =>
        template.Copy(set.Container, set, place, Angles.Turn(0, yaw, 0));

    private static HorseVisualController PutFigure(Container game, SceneObject set, Vector3 place, float yaw) =>
        Put(set, new("Horse", one => game.Get<HorseTemplates>().AddFigure(one)), place, yaw).Get<HorseVisualController>();
}
