/*
 * Has BodyPartsBuilderTool make a jointed figure from painted sprites, and then swings it at the
 * joints. OnStarted gives the tool the pictures in Parts, places and turns the pivot that it made
 * for each, and removes the tool at the end.
 */
using GameCore.UI.BodyPartsBuilder;
using static Engine.Tree;

namespace Content.Screens;

/// <summary>A figure that the tool for body parts puts together. It waves, to show where its joints are.</summary>
internal sealed class Scarecrow : Component
{
    private const uint Straw = 0xF2C85B, Shirt = 0xE0644F, Jeans = 0x4F86C6, Sack = 0xF2D8AE, Felt = 0x9A6A43, Ink = 0x5B3833;

    /// <summary>
    /// Each part has its picture, the place of its joint and the degrees it swings. The pivots are
    /// looked up by the picture's name, so no two parts may share one.
    /// </summary>
    private static readonly (Sprite Picture, Vector2 Joint, float Swing)[] Parts =
    [
        (Leg("LeftLeg"), new(-15, -24), -8),
        (Leg("RightLeg"), new(15, -24), 8),
        (Arm("LeftArm"), new(-22, 30), -110),
        (Arm("RightArm"), new(22, 30), 60),
        (new("Body", Body, 80, 84), new(0, 0), 0),
        (new("Head", Head, 96, 84), new(0, 30), 10),
    ];

    public static SceneObject Build() => Box().Named("scarecrow").Size(200, 220).With(new Scarecrow());

    protected override void OnStarted()
    {
        var tool = Object.AddChild("tool").Add(new BodyPartsBuilderTool { Parts = [.. Parts.Select(part => part.Picture)] });
        tool.Build();
        foreach (var (picture, joint, swing) in Parts)
        {
            var pivot = tool.FindReference(picture.Name)!.PivotRoot;
            pivot.Position = joint;
            // A swing takes 0.8 seconds and then runs backwards, so a part is back after 1.6. The
            // body swings by 0 and stands still.
            pivot.Object.TurnBy(new(0, 0, swing), 0.8f).With(Ease.InOutSine).Loop(Tween.Endless, LoopType.Yoyo);
        }
        // This comes last because the pivots are found through the tool. The swings are on the
        // pivots' own objects and not on the tool's.
        tool.FinalizeAndRemove();
    }

    /// <summary>
    /// The straw is painted first and the trousers over it. They end at .6 and the disc reaches .66
    /// + .26 = .92, so only its end sticks out.
    /// </summary>
    private static Sprite Leg(string name) => new(name, p => p.Fill(Outline.Disc(0, .66, .26), Straw).Fill(Outline.Box(0, -.15, .66, 1.5, .2), Jeans), 36, 80);

    private static Sprite Arm(string name) => new(name, p => p.Fill(Outline.Disc(0, .64, .27), Straw).Fill(Outline.Box(0, -.18, .6, 1.44, .26), Shirt), 32, 72);

    private static void Body(Painter p) => p.Fill(Outline.Box(0, 0, 1.5, 1.7, .4), Shirt).Mark(Outline.Box(0, .62, 1.6, .6, 0), Jeans);

    private static void Head(Painter p) => p
        .Fill(Outline.Disc(0, .26, .62), Sack)
        .Mark(Outline.Disc(.22, .24, .08).Both() + Outline.Curve(.06, -.24, .52, 0, .64, .24, .52), Ink)
        .Fill(Outline.Box(0, -.52, .9, .66, .22) + Outline.Oval(0, -.2, 1, .17), Felt);
}
