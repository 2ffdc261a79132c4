using Content.Art.Pieces;
using Content.Places;
using Content.Scenes;
using Content.Tables;
using Content.Talkers;

namespace Content.Levels;

/// <summary>The neighbours enjoy what was cleared for them in the garden, until they gather for the party.</summary>
internal sealed class GardenFriendsPart : IScenePart
{
    private const float Earshot = 2.4f;

    private static readonly Vector3 OnTable = new(-0.8f, 1.2f, 0); // her feet: she lies on her belly

    public void Build(SceneInMaking scene)
    {
        var root = scene.Root.AddChild("Friends");
        var angler = Put("angler", "Narrator",
        [
            "Shh. The big one is listening.",
            "They never bite. That is the best part.",
            "I caught a boot once. It got away.",
            "He took the worm, and nodded.",
        ]);
        angler.LocalPosition += Vector3.UnitY * Forest.PierDeck;
        angler.FindBelow<Animator>()!.SetBool(Cues.Fishing, true);
        var dancer = Put("dancer", "Rival",
        [
            "One, two, three. Or was it four?",
            "I only practise. For the party.",
            "My left foot leads. My right foot argues.",
            "Did you see that turn? It was an accident.",
        ]);
        dancer.FindBelow<Animator>()!.SetBool(Cues.Dancing, true);
        var inspector = Talker("massage", "Supervisor",
        [
            "I am inspecting this table. Since noon.",
            "Left shoulder: satisfactory.",
            "Five more minutes. I made a note of that.",
            "I am not asleep. I am being thorough.",
        ]);
        scene.Kit.People.Template("Supervisor").Build(inspector.AddChild("Lying", OnTable, Angles.Turn(90, 90, 0)));
        root.Add(new OpensWithMissions(
        [
            (Since("breakItems_spa_solar_1"), inspector),
            (Since("breakItems_fruits_fishing"), angler),
            (Since("breakItems_blacksmith_4_spotdecor_rup"), dancer),
        ]));

        SceneObject Put(string place, string figure, string[] phrases)
        {
            var one = Talker(place, figure, phrases);
            scene.Kit.People.Template(figure).Build(one);
            return one.With(new Obstacle { Shape = Shape.Cylinder(0.3f, 1.7f) });
        }

        SceneObject Talker(string place, string name, string[] phrases)
        {
            var one = scene.Scenery.Place(place).AddTo(root, name).Off();
            Bubble.Chat(one, phrases, Earshot);
            return one;
        }
    }

    private static During Since(string mission) => new(MissionTable.Named(mission).Number, MissionTable.All.Length - 1);
}
