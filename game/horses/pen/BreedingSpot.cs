namespace GameCore.Gameplay.Breeding;

/// <summary>A pen in which two horses meet, and their foal is born, grows and is taken home. Its states turn the records into what is seen.</summary>
public sealed class BreedingSpot : Component, IFrameStep
{
    private StateMachine _machine = null!;
    private IBreedingService _breeding = null!;
    private IStableService _stable = null!;
    private IHorseFactory _horseFactory = null!;
    private IHorseStyleGeneratorService _styles = null!;
    private IPoolService _pools = null!;

    public required BreedingSpotData SpotData { get; init; }
    public required Template HorseTemplate { get; init; }
    public required SceneObject HorseFirstHolder { get; init; }
    public required SceneObject HorseSecondHolder { get; init; }
    public required SceneObject HorseChildHolder { get; init; }
    public required ParticleEmitter HorseLovingVFX { get; init; }
    public required AudioData HorseLovingSFX { get; init; }
    public required AudioData HorseGrowSFX { get; init; }

    /// <summary>Opens the breeding screen while the pen is free, and hands over the foal that waits.</summary>
    public required InteractableArea InteractableArea { get; init; }

    /// <summary>Wider and unseen: tells whether the rider is at the pen.</summary>
    public required InteractableArea InteractableAreaTrigger { get; init; }

    public string UniqueID => SpotData.UniqueID;

    public BreedingSpotContext Context { get; } = new();

    /// <summary>The live record.</summary>
    public BreedingSpotSaveData Record { get; private set; } = new();

    /// <summary>That of the foal.</summary>
    public HorseSaveData? Child => _stable.GetHorseOrDefault(Record.ChildHorseID);

    void IFrameStep.FrameStep(float seconds) => _machine.Update();

    public BreedingHorse SpawnHorse(HorseSaveData horse, SceneObject holder)
    {
        var look = _styles.GenerateStyleFrom(horse);
        var view = (BreedingHorse)_horseFactory.CreateHorseActor(HorseTemplate, new(holder, holder.Position, holder.Rotation), look);
        view.Object.LocalScale = Vector3.One;
        view.SetGrowingStageImmediately(horse.Personal.GrownStage);
        return view;
    }

    public void DespawnHorse(BreedingHorse? view)
    {
        if (view != null) _pools.Despawn(view);
    }

    public void DespawnParents()
    {
        DespawnHorse(Context.FirstParentHorse);
        DespawnHorse(Context.SecondParentHorse);
        Context.FirstParentHorse = Context.SecondParentHorse = null;
    }

    public void DespawnChild()
    {
        DespawnHorse(Context.ChildHorse);
        Context.ChildHorse = null;
        Context.ParentIDs = [];
    }

    protected override void OnStarted()
    {
        Record = _breeding.RegisterBreedingSpot(UniqueID);
        InteractableArea.HideImmediately();
        _machine.Enter<InitialBreedingSpotState>();
    }

    [Inject]
    private void Construct(
        StateMachine machine,
        IBreedingService breeding,
        IStableService stable,
        IHorseFactory horseFactory,
        IHorseStyleGeneratorService styles,
        IPoolService pools)
    {
        _machine = machine;
        _breeding = breeding;
        _stable = stable;
        _horseFactory = horseFactory;
        _styles = styles;
        _pools = pools;
    }
}
