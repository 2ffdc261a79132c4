using Content.Art;
using Content.Scenes;
using Content.Tables;
using static Content.Films.Filming;

namespace Content.Films;

/// <summary>The pictures of the opening comic, taken on the ranch itself with the game's own figures.</summary>
internal sealed class StoryPictures(Kit kit)
{
    /// <summary>The room floats far from the ranch, where nothing of it is in the picture.</summary>
    private static readonly Vector3 City = new(0, 30, -200);

    private static readonly Light
        Lamplight = new()
        {
            Sun = Vector3.Normalize(new(-0.6f, 0.35f, 0.8f)),
            SunColor = new(0.85f, 0.62f, 0.36f),
            SkyColor = new(0.34f, 0.34f, 0.48f),
            Haze = 0,
        },
        Golden = new()
        {
            Sun = Vector3.Normalize(new(-0.8f, 0.45f, -0.4f)),
            SunColor = new(1.1f, 0.72f, 0.38f),
            SkyColor = new(0.40f, 0.40f, 0.46f),
            HazeColor = new(0.98f, 0.80f, 0.55f),
            Haze = 0.5f,
        },
        Sunset = Golden with { SunColor = new(1.7f, 0.72f, 0.22f), SkyColor = new(0.72f, 0.38f, 0.24f), HazeColor = new(1, 0.68f, 0.26f), Haze = 0.7f };

    /// <summary>The letter, the journey, the gate, Richard, the sleeping ranch, and the axe.</summary>
    public ComicShot[] Opening(SceneryStage stage) =>
    [
        new(Lamplight, City + new Vector3(0.9f, 1.5f, 4.6f), City + new Vector3(-0.15f, 1.25f, 0), 36, set =>
        {
            Put(set, kit.Pieces.Template("city_room"), City, 0);
            Put(set, kit.Effects["rain"], City + new Vector3(0, 3.6f, -1.2f), 0);
            Put(set, kit.People.Rider(), City + new Vector3(0.25f, 0, 1.5f), -12).Get<Animator>().SetTrigger(Cues.GetNotebook);
            Put(set, kit.Pieces.Template("letter"), City + new Vector3(0.12f, 0.6f, 1.9f), 5);
        }),
        new(Sunset, new(17, 1.9f, -30), new(30, 2.4f, -25.5f), 36, set =>
        {
            Put(set, kit.Pieces.Template("bus"), new(27.5f, 0, -26.2f), 268);
            Put(set, kit.Effects["poof"], new(31, 0.3f, -26.2f), 0);
        }, 0.35f),
        new(Golden, new(2.6f, 1.9f, -31.6f), new(2.7f, 1.5f, -16), 44, set => Put(set, kit.People.Rider(), new(1.2f, 0, -25.8f), 30)),
        new(new(), new(1.5f, 1.7f, -17.6f), new(-0.5f, 1.15f, -13), 36, set =>
        {
            foreach (var bramble in stage.ClearedIn(MissionTable.All[0])) bramble.Active = false;
            Put(set, kit.People.Template("Narrator"), new(-0.9f, 0, -13.15f), 165).Get<Animator>().SetBool(Cues.Waving, true);
        }),
        new(Golden, new(-7, 4.6f, -13), new(5, 2.4f, 12), 42, static _ => { }) { Shows = ["barn_top"] },
        new(new(), new(0.9f, 1.55f, -23.8f), new(0, 1.15f, -20), 30, set =>
        {
            var rider = Put(set, kit.People.Rider(), new(0, 0, -20), 165).Get<Animator>();
            Hold(rider, "LeftHand", "tool_axe_1");
            rider.SetBool(Cues.Waving, true);
        }),
    ];

    private void Hold(Animator who, string hand, string tool) => who.Bone(hand).AddChild(tool).Add(new View(kit.Pieces[tool]));
}
