/*
 * Registers the services for tasks, tutorials and comics, then the story and what leans on it, and
 * last a Supplies object filled from the place table.
 */
using Content.Tables;

namespace Content.Missions;

/// <summary>The missions, what is remembered of them, what the player has been taught, and what people have told him.</summary>
internal sealed class StoryInstaller : IInstaller
{
    public void Install(Container game)
    {
        new TaskServiceInstaller().Install(game);
        new TutorialServiceInstaller().Install(game);
        new ComicsServiceInstaller().Install(game);
        game.Bind<Story>();
        game.Bind<Sayings>();
        game.Bind<IProgressFloor, ProgressFloor>();
        game.BindExisting(new Supplies(
            CoinScene: nameof(LevelEnum.Ranch),
            WoodScene: nameof(LevelEnum.Forest),
            Saws: [Saw(LevelEnum.Ranch, "converter_saw"), Saw(LevelEnum.Forest, "wood_to_plank")],
            Stands: [.. PlaceRow.Earning.Select(Stand)]));
    }

    /// <summary>
    /// The key is the one under which ProgressFloor saves a builder's level. An earning place needs
    /// at least one coin, and only its first is passed on.
    /// </summary>
    private static Supplies.Stand Stand(PlaceRow place) => new($"{place.Scene}", RecordKeys.Builder(place.Scene, place.Name), place.Coins[0]);

    private static Supplies.Saw Saw(LevelEnum scene, string place) => new($"{scene}", place, RecordKeys.Planks(place));
}
