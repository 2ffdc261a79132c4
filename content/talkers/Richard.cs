using Content.Scenes;

namespace Content.Talkers;

/// <summary>The old neighbour, who tells the story from the bench in the yard.</summary>
internal static class Richard
{
    private const float Earshot = 3.4f, Yard = 1.8f; // whoever fetches hay hears him, whoever rides behind his back does not

    private static readonly string[] Phrases =
        [
            "Your grandmother would dance!",
            "Nothing here is broken. It is only resting.",
            "The forest gives, if you ask with an axe.",
            "She knew every horse by its walk.",
            "Sit down when you are old. Not before.",
        ];

    public static void Build(SceneObject root, Place spot, Template figure)
    {
        var one = spot.AddTo(root, "Richard");
        figure.Build(one);
        one.Add(new Obstacle { Shape = Shape.Cylinder(0.3f, 1.7f) });
        Bubble.Chat(one, Phrases, Earshot, Yard);
    }
}
