using Content.Art;
using Content.Guests;
using Content.Places;
using Content.Sounds;
using Content.Talkers;

namespace Content.Scenes;

/// <summary>Everybody on the ranch but the rider: guests, and neighbours who talk.</summary>
internal static class RanchPeople
{
    private const string Boulder = "breakItems_clear_backyard_1";

    /// <param name="root">What they hang below.</param>
    /// <param name="scenery">Where everything is.</param>
    /// <param name="used">Where guests are served.</param>
    /// <param name="breakables">Among them the boulder.</param>
    /// <param name="kit">What they look like.</param>
    /// <param name="sounds">What they sound like.</param>
    /// <returns>Where guests come from. They wait for the level to start.</returns>
    public static AutoActorSpawn[] Build(SceneObject root, Scenery scenery, UsedPlaces used, SceneObject breakables, Kit kit, GameSounds sounds)
    {
        Richard.Build(root, scenery.Place("richard"), kit.People.Template("Narrator"));
        var boulder = breakables.Child(Boulder)?.Find<BreakableGroup>();
        Jacob.Build(root, scenery.Place("jacob_work"), scenery.Place("jacob_rest"), boulder, kit.People.Template("Rival"), kit.Effects["news"]);
        return GuestFlow.Build(root.AddChild("Guests"), scenery, used, GuestTemplate.Make(kit, sounds));
    }
}
