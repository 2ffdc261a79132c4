using Content.Helpers;
using Content.Scenes;
using Content.Tables;

namespace Content.Levels;

/// <summary>Biscuit's paddock. He comes with the end of the mission that clears the way to it, and costs nothing.</summary>
internal sealed class BiscuitPart : IScenePart
{
    public void Build(SceneInMaking scene)
    {
        var home = scene.At(Biscuit.Paddock, scene.Root.Get<BuildersInitializer>().Object);
        var builder = home.Add(new PlaceBuilder { UniqueID = Biscuit.Record, Upgrades = [new() { Level = 1 }] });
        home.Add(new PonyCollectManagerOffer { PlaceBuilder = builder, AssistantFactory = Biscuit.Factory(home, scene.Container) });
        home.Add(new ComesAfter(MissionTable.Giving(GiftKind.Visitor, "Biscuit"), builder));
    }

    /// <summary>Whoever clears the way ahead of time is not sent to meet him before the story is there.</summary>
    private sealed class ComesAfter(Mission mission, PlaceBuilder builder) : Component
    {
        private ITaskService _tasks = null!;

        protected override void OnStarted() => Come();

        private void Come(CompleteTaskMessage message = default)
        {
            if (!builder.IsPlaced && _tasks.ContainsTask(mission.Id)) builder.Build();
        }

        [Inject]
        private void Construct(ITaskService tasks, IMessagingClient messages)
        {
            _tasks = tasks;
            messages.Subscribe<CompleteTaskMessage>(Come, SubscriptionType.Disposable);
        }
    }
}
