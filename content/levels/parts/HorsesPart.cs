using Content.Horses;
using Content.Places;
using Content.Scenes;

namespace Content.Levels;

/// <summary>The horse that the player rides, and those that wait to be found.</summary>
internal sealed class HorsesPart : IScenePart
{
    /// <summary>The first horse is chosen here, once it has been brought hay.</summary>
    public bool IsHome { get; init; }

    public void Build(SceneInMaking scene)
    {
        ICondition[] openers = IsHome ? [HorseYard.Hay(scene.Places.Root)] : [];
        var horses = HorseYard.Build(scene.Root.AddChild("Horses"), scene.Container, scene.Scenery, openers);
        FoundHorses.Build(horses, scene.Container, scene.Scenery, scene.Breakables);
    }
}
