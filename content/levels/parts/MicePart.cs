using Content.Scenes;

namespace Content.Levels;

/// <summary>Mice that play at a spot of the plan until the rider comes near.</summary>
internal sealed class MicePart(string spot) : IScenePart
{
    private const float Shyness = 5.5f;

    public void Build(SceneInMaking scene)
    {
        var nest = scene.At(spot, scene.Root);
        var mice = nest.Add(new ScatterController
        {
            Prefab = new("Mouse", one => one.With(
                new View(scene.Kit.Pieces["mouse"]),
                new ScatterIdle { JumpHeight = 0.22f, JumpForward = 0.14f, JumpBack = 0.05f, JumpDuration = 0.3f, MaxWaitTime = 4 },
                new ScatterMouse())),
            Count = 6,
            SpawnRadius = new(1.3f, 1.7f),
            RunData = new()
            {
                RunDistance = new(1.2f, 2.6f),
                RunSpeed = new(2.6f, 3.8f),
                WiggleAmplitude = new(0.2f, 0.45f),
                WiggleFrequency = new(8, 13),
                TurnSpeed = 900,
                EndJumpHeight = 0.6f,
                EndJumpDistance = 1.1f,
                DiveVfx = scene.Kit.Effects["hit_straw"],
            },
        });
        nest.Add(new Startles(mice, Area.Add(nest, default, InteractionEntityType.Player, size: Shyness)));
    }

    private sealed class Startles(ScatterController mice, InteractableArea area) : Component
    {
        protected override void OnStarted()
        {
            mice.Spawn();
            area.OnTouched += _ => mice.StartScatter();
        }
    }
}
