using Content.Places;
using Content.Tables;

namespace Content.Scenes;

/// <summary>What is used, what is paid for, who is hired, and the doors to other scenes.</summary>
internal sealed class PlacesPart : IScenePart
{
    public void Build(SceneInMaking scene)
    {
        var places = scene.Root.AddChild("Places");
        var money = scene.Currencies.GetResourceData(CurrencyType.Money)!;
        var used = scene.Places = new(places.AddChild("Used"), scene.Scenery, new(scene.Kit.Pieces), money);
        Passages.Build(scene.Root.AddChild("Passages"), scene.Scenery, scene.Level.ToString());
        new PaidPlaces(scene.Country, scene.Container.Get<Prices>(), scene.Sounds, used, new(used, scene.Kit.People)).Build(places);
        scene.Container.Bind<HelperChoice>().Starting();
    }
}
