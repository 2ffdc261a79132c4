using Content.Scenes;
using Content.Tables;

namespace Content.Talkers;

/// <summary>The old neighbour, who tells the story from the bench in the yard.</summary>
internal static class Richard
{
    private const float Earshot = 3.4f, Yard = 2.6f; // whoever fetches hay hears him, whoever rides behind his back does not
    private const float CallingDistance = 6.5f;

    private static readonly string[] Phrases =
        [
            "Your grandmother would dance!",
            "Nothing here is broken. It is only resting.",
            "The forest gives, if you ask with an axe.",
            "Your grandmother knew every horse by its walk.",
            "Sit down when you are old. Not before.",
            "Rose said: first the horses, then the kettle.",
            "I used to run like you. Then I found this bench.",
            "A horse forgives a lot. Not cold hands.",
            "You stand there just like Rose did.",
            "Rose talked to her flowers. They listened, too.",
            "A ranch is never finished. That is the lovely part.",
            "I have known that gate longer than my own teeth.",
        ];

    private static readonly string[] Calls =
        [
            "Out here! I only went for the milk.",
            "Mind the roses when you swing that.",
            "The storm knocked first. How polite!",
            "Take your time. The kettle is on.",
        ];

    public static SceneObject Build(SceneObject root, Place spot, Template figure)
    {
        var one = spot.AddTo(root, "Richard");
        figure.Build(one);
        one.Add(new Obstacle { Shape = Shape.Cylinder(0.3f, 1.7f) });
        Bubble.Chat(one, Phrases, Earshot, Yard);
        return one;
    }

    /// <summary>At the door of his cottage, until that mission has freed him.</summary>
    public static void ShutIn(SceneObject one, Template figure, Mission freeing, SceneObject gate, Mark atLock)
    {
        figure.Build(one);
        one.With(new Walker(), new NavMeshNavigator(), new GivesWay(), new RichardsWayToGate(freeing, gate, atLock));
        Bubble.Chat(one, Calls, CallingDistance);
    }
}
