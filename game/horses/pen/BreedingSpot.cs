namespace GameCore.Gameplay.Breeding;

/// <summary>A pen in which two horses meet, and their foal is born, grows and is taken home. Its states turn the records into what is seen.</summary>
public sealed class BreedingSpot : Component, IFrameStep
{
    private StateMachine _machine = null!;
    private IBreedingService _breeding = null!;
    private IStableService _stable = null!;
    private IHorseFactory _horseFactory = null!;
    private IPoolService _pools = null!;
    private Vector3 _gate;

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

    public required IHorsesWayHome WayHome { get; init; }

    /// <summary>Where one steps closer to a foal, as seen from the pen.</summary>
    public required Vector3 BesideFoal { get; init; }

    /// <summary>All round the foal: whoever comes close to it while it waits counts as standing in that area.</summary>
    public required Trigger FoalReach { get; init; }

    /// <summary>The ground inside the fence: whoever has ridden in there need not go round to the gate.</summary>
    public required Trigger Bed { get; init; }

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
        var view = (BreedingHorse)_horseFactory.ShowHorse(HorseTemplate, horse, holder);
        view.HorseID = horse.UniqueID;
        Context.All.Add(view);
        return view;
    }

    /// <summary>A newborn is not seen before its birth is.</summary>
    public void SpawnChild(HorseSaveData child)
    {
        Context.ChildHorse = SpawnHorse(child, HorseChildHolder);
        Context.ChildHorse.Object.Active = child.Personal.GrownStage > GrownStage.Child;
    }

    /// <summary>How a horse is seen here, whatever its record says.</summary>
    public BreedingHorse? Find(string horseID)
    {
        foreach (var view in Context.All)
            if (view.HorseID == horseID) return view;
        return null;
    }

    /// <summary>It is seen elsewhere from now on.</summary>
    public void Despawn(BreedingHorse view)
    {
        Context.All.Remove(view);
        _pools.Despawn(view);
    }

    public void ShowChildSmall()
    {
        Context.IsChildSmall = true;
        Context.ChildHorse!.SetGrowingStageImmediately(GrownStage.Child);
    }

    /// <summary>The area comes up at the gate, or beside a foal that waits.</summary>
    public void ShowArea(bool isBesideFoal)
    {
        InteractableArea.Object.LocalPosition = isBesideFoal ? BesideFoal : _gate;
        FoalReach.Enabled = isBesideFoal;
        Bed.Enabled = !isBesideFoal;
        InteractableArea.Show();
    }

    /// <summary>A parent that is wanted elsewhere meanwhile, for a ride perhaps, is not seen twice.</summary>
    public void ReleaseBusyParents()
    {
        for (var i = Context.All.Count - 1; i >= 0; i--)
            if (Context.All[i] is var view && view != Context.ChildHorse && _stable.GetHorseOrDefault(view.HorseID) is not { Personal.IsAtHome: true })
                Despawn(view);
    }

    /// <summary>All who are here trot home.</summary>
    public void SendHome()
    {
        foreach (var view in Context.All.ToArray())
        {
            if (_stable.TryGetHorse(view.HorseID, out var horse)) WayHome.Send(horse, view.Object);
            Despawn(view);
        }
    }

    protected override void OnStarted()
    {
        _gate = InteractableArea.Object.LocalPosition;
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
        IPoolService pools)
    {
        _machine = machine;
        _breeding = breeding;
        _stable = stable;
        _horseFactory = horseFactory;
        _pools = pools;
    }
}
