namespace GameCore.Gameplay.Tasks;

/// <summary>Where a player goes who lacks wood or planks: to trees, to a saw, to its pile, or to the door that leads to them.</summary>
internal sealed class Timber
{
    private const float AtHand = 8; // metres

    private readonly IGameResourcesService _wallet;
    private readonly SceneObject _rider;
    private readonly Doors _doors;
    private readonly List<ResourceConverter> _saws;
    private readonly List<ResourcePlacement> _woodPiles;
    private readonly List<BreakableGroup> _groves;
    private readonly string _woodScene, _here;
    private readonly (string Scene, float Planks) _elsewhere; // nothing changes there while the rider is here

    public Timber(World world, IPlayer player, IGameResourcesService wallet, ISaveService saves, Supplies? supplies)
    {
        _wallet = wallet;
        _rider = player.CameraTarget;
        _doors = new(world);
        _here = world.Scenes.Current?.Name ?? "";
        _woodScene = supplies?.WoodScene ?? "";
        _saws = world.All<ResourceConverter>().FindAll(static saw => saw.ResourceConverterData.OutputResource.CurrencyType == CurrencyType.Plank);
        _woodPiles = world.All<ResourcePlacement>().FindAll(static pile => pile.Resource.CurrencyType == CurrencyType.Wood);
        _groves = world.All<BreakableGroup>().FindAll(static group => group.IsRestored);
        _elsewhere = ("", 0);
        foreach (var saw in supplies?.Saws ?? [])
        {
            var planks = (float)saves.Load<ResourceConverter.SaveData>(saw.ConverterID).RemainResources
                + (float)saves.Load<IncomeHolder.SaveData>(saw.PileID).Income.GetValueOrDefault(CurrencyType.Plank);
            if (saw.Scene != _here && planks > _elsewhere.Planks) _elsewhere = (saw.Scene, planks);
        }
    }

    /// <summary>What lies on the piles of all saws, be it in another scene.</summary>
    public float Sawn
    {
        get
        {
            var sawn = _elsewhere.Planks;
            foreach (var saw in _saws)
                if (saw.IsWorking) sawn += (float)saw.IncomeHolder.GetCurrentIncome();
            return sawn;
        }
    }

    private float Wood => (float)_wallet.GetCount(CurrencyType.Wood);

    private ResourceConverter? Saw
    {
        get
        {
            foreach (var saw in _saws)
                if (saw.IsWorking) return saw;
            return null;
        }
    }

    /// <summary>The wood pile is full again on every visit, so where all is gone one goes out and comes back.</summary>
    public SceneObject? FindWood() => WoodHere() ?? (_here == _woodScene ? _doors.Out : _doors.To(_woodScene));

    /// <summary>Only what makes planks here while he does something else: gathering what wood is missing, and feeding the saw.</summary>
    public SceneObject? StartSawing(float lacking)
    {
        var saw = Saw;
        if (saw is { IsTakingIn: true } && Wood > 0) return saw.InteractPoint; // what else he has saves him the next way there
        var stock = saw == null ? 0 : StockOf(saw);
        if (stock >= lacking || stock + _elsewhere.Planks >= lacking && _here == _woodScene) return null; // from the woods he goes home anyway
        var toCome = Wood + _elsewhere.Planks + stock;
        return (toCome < lacking ? WoodHere() : null) ?? (Wood > 0 ? saw?.InteractPoint : null);
    }

    /// <summary>All that is lacking is sawn, and lies a few steps aside.</summary>
    public SceneObject? FindPlanksAtHand(float lacking)
    {
        if (Saw?.IncomeHolder is not { } pile || (float)pile.GetCurrentIncome() < lacking) return null;
        return Vector3.Distance(pile.Object.Position, _rider.Position) < AtHand ? pile.Object : null;
    }

    /// <summary>Whatever a saw has is waited for before he leaves its scene, so that he is never sent back and forth.</summary>
    public SceneObject? FindPlanks(float lacking)
    {
        if (StartSawing(lacking) is { } work) return work;
        if (Saw is { } saw && (StockOf(saw) > 0 || saw.IncomeHolder is IncomeHolder { IsBeingCollected: true })) return saw.IncomeHolder.Object;
        return _elsewhere.Planks > 0 ? _doors.To(_elsewhere.Scene) : FindWood();
    }

    private static float StockOf(ResourceConverter saw) => saw.Remaining + (float)saw.IncomeHolder.GetCurrentIncome();

    private SceneObject? WoodHere()
    {
        foreach (var pile in _woodPiles)
            if (pile.IsWorking) return pile.Object;
        var nearest = new Nearest(_rider.Position);
        foreach (var grove in _groves) nearest.Consider(grove.NearestLeft(_rider.Position)?.Object);
        return nearest.Found;
    }
}
