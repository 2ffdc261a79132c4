/*
 * Gives the player a horse and puts its figure into the scene at WorldHolder. Execute first adds
 * HorseData to the stable, then has the factory build the actor with a look generated from the
 * same data, and last applies the optional effect.
 */
namespace GameCore.Gameplay.Riding;

/// <summary>A horse that is found joins the stable, and is seen where it was found.</summary>
public sealed class AddAndSpawnHorseMonoCommand : MonoCommand
{
    private IStableService _stable = null!;
    private IHorseFactory _horses = null!;
    private IHorseStyleGeneratorService _looks = null!;

    public required HorseData HorseData { get; init; }
    public required Template HorseActorPrefab { get; init; }

    /// <summary>Where it stands.</summary>
    public required SceneObject WorldHolder { get; init; }

    public HorseVfxFeel? Feel { get; init; }

    public override void Execute()
    {
        _stable.AddHorse(HorseData);
        var horse = _horses.CreateHorseActor(
            HorseActorPrefab,
            new(WorldHolder, WorldHolder.Position, WorldHolder.Rotation),
            _looks.GenerateStyleFrom(HorseData.StyleData));
        // Without a Feel nothing happens. An actor that is no Component makes the cast null, and
        // Apply is then given null.
        Feel?.Apply((horse as Component)?.Object);
    }

    [Inject]
    private void Construct(IStableService stable, IHorseFactory horses, IHorseStyleGeneratorService looks)
    {
        _stable = stable;
        _horses = horses;
        _looks = looks;
    }
}
