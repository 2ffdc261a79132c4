using Content.Helpers;
using Content.Scenes;
using Content.Tables;

namespace Content.Levels;

/// <summary>Biscuit's paddock. He comes when the way to it is cleared, and costs nothing.</summary>
internal sealed class BiscuitPart : IScenePart
{
    public void Build(SceneInMaking scene)
    {
        var home = scene.At(Biscuit.Paddock, scene.Root.Get<BuildersInitializer>().Object);
        var builder = home.Add(new PlaceBuilder { UniqueID = Biscuit.Record, Upgrades = [new() { Level = 1 }] });
        home.Add(new PonyCollectManagerOffer { PlaceBuilder = builder, AssistantFactory = Biscuit.Factory(home, scene.Container) });
        scene.Breakables.Child(MissionTable.Giving(GiftKind.Visitor, "Biscuit").Name)!.Add(new BuildsOnce(builder));
    }

    /// <summary>When its group is cleared, or is found cleared without him: his record may be lost.</summary>
    private sealed class BuildsOnce(PlaceBuilder builder) : MonoCommand
    {
        public override void Execute()
        {
            if (!builder.IsPlaced) builder.Build();
        }

        protected override void OnStarted()
        {
            if (Object.Get<BreakableGroup>().IsBroke) Execute();
        }
    }
}
