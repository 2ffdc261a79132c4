using Content.Art;
using Content.Tables;

namespace Content.Scenes;

/// <summary>
/// Takes the pictures of the opening comic on the ranch itself, with the game's own figures. They are staged in a world of
/// their own, of which nothing is left afterwards.
/// </summary>
public sealed class StoryPictures(Kit kit, Countryside ranch)
{
    private const int Width = 960, Height = 720, StepsAFrame = 20;
    private const float Step = 1 / 30f;

    private static readonly Light
        Evening = new() { SunColor = new(0.10f, 0.12f, 0.20f), SkyColor = new(0.20f, 0.25f, 0.40f), GroundColor = new(0.12f, 0.12f, 0.18f), HazeColor = new(0.16f, 0.20f, 0.30f), Haze = 0.6f },
        Golden = new() { Sun = Vector3.Normalize(new(-0.8f, 0.45f, -0.4f)), SunColor = new(1.1f, 0.72f, 0.38f), SkyColor = new(0.40f, 0.40f, 0.46f), HazeColor = new(0.98f, 0.80f, 0.55f), Haze = 0.5f };

    /// <summary>The letter, the journey, the gate, Richard, the sleeping ranch, and the axe; never much of it in one frame.</summary>
    public IEnumerator<Wait> Opening(World game, Action<Picture> finished)
    {
        using var world = new World(new Container("story"), game.Log);
        world.Views.PaintLike(game.Views);
        var furnish = ranch.Furnish;
        ranch.Furnish = null; // nothing works in a picture
        var stage = ranch.Build(world.Lasting, static _ => false);
        ranch.Furnish = furnish;
        stage.Show(1);
        var eye = world.Lasting.AddChild("Eye");
        foreach (var shot in Shots(stage))
        {
            yield return Wait.Frame;
            world.Views.Light = shot.Light;
            var set = world.Lasting.AddChild("Set");
            shot.Fill(set);
            for (var (time, steps) = (0f, 1); time < shot.Seconds; time += Step, steps++)
            {
                world.Step(Step);
                if (steps % StepsAFrame == 0) yield return Wait.Frame;
            }
            var camera = eye.Add(new PictureCamera(Width, Height) { FieldOfView = shot.Angle, Interest = Vector3.Distance(shot.From, shot.At) });
            eye.Place(shot.From, Angles.Look(shot.At - shot.From));
            camera.Draw();
            finished(camera.Picture);
            set.Destroy();
        }
    }

    private Shot[] Shots(SceneryStage stage) =>
    [
        new(Evening, new(11.6f, 1.7f, -25.2f), new(10, 0.9f, -29.2f), 44, set =>
        {
            Put(set, kit.Pieces.Template("bench"), new(9.4f, 0, -29.4f), 0);
            Put(set, kit.Pieces.Template("lamp"), new(11.2f, 0, -29.6f), 180);
            Put(set, kit.Effects["glow"], new(10.75f, 2.1f, -29.5f), 0);
            Put(set, kit.Effects["rain"], new(10.6f, 4.5f, -27.4f), 0);
            var reader = Put(set, kit.People.Rider(), new(10, 0, -28.2f), 20).Get<Animator>();
            Hold(reader, "LeftHand", "tool_notebook");
            reader.SetTrigger("GetNotebook");
        }),
        new(Golden, new(37, 7.5f, -37), new(20, 0.5f, -24), 40, set =>
        {
            Put(set, kit.Pieces.Template("forest_cart"), new(26.4f, 0, -27.3f), 180);
            Put(set, kit.Horses.Template(), new(23.2f, 0, -28.3f), 262).Get<Animator>().SetFloat("Velocity", 1);
        }),
        new(Golden, new(2.6f, 1.9f, -29.5f), new(-0.3f, 2.1f, -16), 46, set => Put(set, kit.People.Rider(), new(0.5f, 0, -25), 355)),
        new(new(), new(1.5f, 1.7f, -17.6f), new(-0.5f, 1.15f, -13), 36, set =>
        {
            foreach (var bramble in stage.ClearedIn(MissionTable.All[0])) bramble.Active = false;
            Put(set, kit.People.Template("Narrator"), new(-0.9f, 0, -13.15f), 165).Get<Animator>().SetBool("Waving", true);
        }),
        new(Golden, new(-7, 4.6f, -13), new(5, 2.4f, 12), 42, static _ => { }),
        new(new(), new(0.9f, 1.55f, -23.3f), new(0.1f, 1.02f, -20), 30, set =>
        {
            var rider = Put(set, kit.People.Rider(), new(0, 0, -20), 165).Get<Animator>();
            Hold(rider, "RightHand", "tool_axe_1");
            rider.SetTrigger("Looking");
        }, 0.2f),
    ];

    private static SceneObject Put(SceneObject set, Template template, Vector3 place, float yaw) => template.Copy(set.Container, set, place, Angles.Turn(0, yaw, 0));

    private void Hold(Animator who, string hand, string tool) => who.Bone(hand).AddChild(tool).Add(new View(kit.Pieces[tool]));

    /// <summary>A picture that is still to be taken: in which light, from where to where, who is in it, and how long they act before.</summary>
    private sealed record Shot(Light Light, Vector3 From, Vector3 At, float Angle, Action<SceneObject> Fill, float Seconds = 1.3f);
}
