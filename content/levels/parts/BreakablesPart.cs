using Content.Places;
using Content.Scenes;
using Content.Tables;

namespace Content.Levels;

/// <summary>What can be cleared away.</summary>
internal sealed class BreakablesPart : IScenePart
{
    public void Build(SceneInMaking scene)
    {
        var zone = scene.Breakables = scene.Root.AddChild("Breakables");
        new BreakableStands(scene.Kit, scene.Sounds, scene.Currencies).Build(scene.Scenery, zone);
        foreach (var payment in scene.Scenery.Things.Select(thing => thing.Mission).Where(mission => mission is { IsPayment: true }).Distinct())
            zone.Child(payment!.Name)!.Add(new UnlockSpendAreaMonoCommand { SpendAreas = [scene.Container.Get<Prices>()[payment]] });
        var later = scene.Scenery.Things.Where(thing => BreakableStands.IsBreakable(thing) && thing.During.After > 0).DistinctBy(thing => thing.Mission);
        zone.Add(new OpensWithMissions([.. later.Select(thing => (thing.During with { Until = int.MaxValue }, zone.Child(thing.Mission!.Name)!))]));
        var groups = zone.Add(new BreakableGroupInitializer { InitializerData = new(RecordKeys.Regrowth(scene.Level)) });
        scene.Container.BindExisting(groups.InitializerData);
    }
}
