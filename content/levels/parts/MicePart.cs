/*
 * Puts a group of six mice and a touch area on one nest object, and a small component there ties
 * the two together, so that touching the area scatters the mice.
 */
using Content.Scenes;
using Content.Templates;

namespace Content.Levels;

/// <summary>Mice that play at a spot of the plan until the rider comes near.</summary>
internal sealed class MicePart(string spot) : IScenePart
{
    private const float Shyness = 5.5f;

    public void Build(SceneInMaking scene)
    {
        var nest = scene.At(spot, scene.Root);
        var mice = nest.Add(ShyAnimals.Make(scene.Kit, "mouse", 6, new(1.3f, 1.7f), "hit_straw"));
        nest.Add(new Startles(mice, Area.Add(nest, default, InteractionEntityType.Player, size: Shyness, when: InteractionType.InteractWhenTriggered)));
    }

    private sealed class Startles(ScatterController mice, InteractableArea area) : Component
    {
        /// <summary>
        /// Spawning comes before listening, so no touch handled here can ask for a scatter before
        /// the mice were told to spawn.
        /// </summary>
        protected override void OnStarted()
        {
            mice.Spawn();
            area.OnTouched += _ => mice.StartScatter();
        }
    }
}
