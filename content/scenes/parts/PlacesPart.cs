using Content.Places;

namespace Content.Scenes;

/// <summary>What is used, what is paid for, who is hired, and the doors to other scenes.</summary>
internal sealed class PlacesPart : IScenePart
{
    public void Build(SceneInMaking scene)
    {
        var places = scene.Root.AddChild("Places");
        scene.Places = new(places.AddChild("Used"), scene);
        Passages.Build(scene.Root.AddChild("Passages"), scene.Scenery, scene.Level.ToString());
        new PaidPlaces(scene).Build(places);
        foreach (var link in scene.Links) link();
    }
}
