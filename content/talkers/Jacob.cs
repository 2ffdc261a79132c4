using Content.Scenes;
using Content.Templates;

namespace Content.Talkers;

/// <summary>The neighbour from the next ranch, who beats the great boulder in vain.</summary>
internal static class Jacob
{
    private const float Earshot = 3; // metres
    private const float Sentence = 5, Pause = 25; // seconds

    private static readonly JacobDialogData Lines = new()
    {
        BreakDialog =
        [
            "It moved! Did you see?",
            "One more blow. Or a hundred.",
            "I have been here since breakfast.",
            "It is softer on this side. I am almost sure.",
            "The trick is to look angry.",
            "Shh. It thinks I have given up.",
        ],
        FallDialog = ["Ow. Planned!"],
        VictoryDialog = ["My blows, your luck!"],
        PlayerVictoryDialog =
        [
            "Any more boulders? I am free on Tuesdays.",
            "We make a good team. Mostly me.",
            "I loosened it for you, you know.",
            "My back does not miss it. My heart does.",
            "I tell everybody that it was twice as big.",
        ],
    };

    /// <param name="root">What he hangs below.</param>
    /// <param name="work">Where he stands to hit.</param>
    /// <param name="rest">Where he waits afterwards.</param>
    /// <param name="boulder">What he hits; without it he has nothing to do but wait.</param>
    /// <param name="figure">What he looks like.</param>
    /// <param name="news">Marks him when he has something to tell.</param>
    public static void Build(SceneObject root, Place work, Place rest, BreakableGroup? boulder, Template figure, Template news)
    {
        var one = work.AddTo(root, "Jacob");
        var home = rest.AddTo(root);
        one.Add(new JacobNPCStateMachineInstaller());
        var head = one.AddChild("News", new(0, 2, 0));
        one.Add(new JacobNPC
        {
            QuestVFX = news.Build(head).Get<ParticleEmitter>(),
            DialogData = Lines,
            Pause = Pause,
            Context = new()
            {
                DefaultLocation = home,
                TargetLocation = work.AddTo(root),
                TargetBreakableGroup = boulder,
                TargetBreakableItem = boulder?.Object.FindBelow<BreakableItem>(),
            },
        });
        one.Add(new Walker());
        one.Add(new NavMeshNavigator());
        one.Add(new GivesWay());
        one.Add(new StepsAside { Home = home });
        one.Add(new JacobAnimatorController { Animator = figure.Build(one).Get<Animator>() });
        Touchable.Add(one, InteractionEntityType.Narrator);
        Bubble.Listen(one, Earshot);
        Bubble.ToLeftOf(one, Sentence);
    }
}
