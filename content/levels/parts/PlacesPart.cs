using Content.Economy;
using Content.Places;
using Content.Scenes;

namespace Content.Levels;

/// <summary>What is used, what is paid for, who is hired, and the doors to other scenes.</summary>
internal sealed class PlacesPart : IScenePart
{
    public void Build(SceneInMaking scene)
    {
        var places = scene.Root.AddChild("Places");
        scene.Container.BindExisting(new UsedPlaces(places.AddChild("Used"), scene));
        Passages.Build(scene.Root.AddChild("Passages"), scene.Scenery, scene.Level.ToString());
        new PaidPlaces(scene).Build(places);
        foreach (var link in scene.Links) link();
    }
}
