using Content.Places;
using Content.Scenes;
using Content.Tables;
using Content.Talkers;

namespace Content.Levels;

/// <summary>Richard in the forest, from the storm that shuts him in until the rider has been to the garden.</summary>
internal sealed class CottagePart : IScenePart
{
    public const string Freeing = "breakItems_richard_house";
    private const string Cottage = "richard_house", Gate = "Garden";

    public void Build(SceneInMaking scene)
    {
        var door = PersonAt(Cottage);
        var gate = PersonAt(Gate);
        var root = scene.Root.AddChild("People");
        var richard = door.AddTo(root, "Richard").Off();
        var atLock = scene.Scenery.Mark(Gate, MarkKind.Spot);
        Richard.ShutIn(richard, scene.Kit.People.Template("Narrator"), MissionTable.Named(Freeing), gate.AddTo(root, "Gate"), atLock);
        root.Add(new OpensWithMissions([(new During(door.During.After, gate.During.Until), richard)]));

        Thing PersonAt(string place) => scene.Scenery.Things.First(thing => thing.Piece == SceneryStage.Person && thing.Place?.Name == place);
    }
}
