using Content.Scenes;
using Content.Tables;
using Content.Templates;

namespace Content.Levels;

/// <summary>To clear a large heap is long work. When half of it is done, small animals that have lived there hop off from beside the rider.</summary>
internal sealed class HeapDwellersPart : IScenePart
{
    private const int Large = 8; // things: of a heap that has more
    private const int Half = 50; // percent
    private const int Family = 4;

    public void Build(SceneInMaking scene)
    {
        foreach (var mission in MissionTable.All)
        {
            if (mission.Amount <= Large || scene.Breakables.Child(mission.Name)?.Find<BreakableGroup>() is not { } heap) continue;
            var (animal, splash) = LivesIn(BreakableTable.All.GetValueOrDefault(mission.Look)?.Stuff);
            heap.Object.Add(new Dwellers(heap, () => ShyAnimals.Make(scene.Kit, animal, Family, new(0.3f, 0.5f), splash)));
        }
    }

    private static (string Animal, string Splash) LivesIn(string? stuff) => stuff switch
    {
        "reeds" or "pottery" => ("frog", "hit_reeds"),
        "brick" or "stall" or "hive" or "stump" or "planks" => ("mouse", "hit_leaves"),
        _ => ("rabbit", "hit_leaves"), // also among trees of several kinds
    };

    private sealed class Dwellers(BreakableGroup heap, Func<ScatterController> animals) : Component
    {
        private Intent _rider = null!;

        protected override void OnStarted() => heap.OnHealthChanged += Look;

        protected override void OnDestroyed() => heap.OnHealthChanged -= Look;

        [Inject]
        private void Construct(Intent rider) => _rider = rider;

        private void Look(float health)
        {
            if (health > Half) return;
            heap.OnHealthChanged -= Look;
            if (heap.NearestLeft(_rider.Here) is not { } home) return;
            var family = Object.AddChild("Dwellers").Add(animals());
            family.Object.Position = home.Object.Position;
            family.Spawn();
            family.StartScatter();
        }
    }
}
