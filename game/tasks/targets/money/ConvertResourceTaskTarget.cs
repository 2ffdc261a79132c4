namespace GameCore.Gameplay.Tasks;

/// <summary>Adds up what lands in one machine.</summary>
public sealed class ConvertResourceTaskTarget : TaskTarget<ConvertResourceObjective>
{
    private ResourceConverter? _resourceConverter;

    public override int MaxProgress => Objective.Amount;

    public override void Initialize(TaskObjective objective)
    {
        base.Initialize(objective);
        _resourceConverter = FindInScene<ResourceConverter>(one => one.UniqueID == Objective.ConverterID).FirstOrDefault();
    }

    protected override void Start()
    {
        if (_resourceConverter != null) _resourceConverter.OnResourceAdded += Count;
    }

    protected override void Stop()
    {
        if (_resourceConverter != null) _resourceConverter.OnResourceAdded -= Count;
    }

    protected override SceneObject? GetFocusTransform() => _resourceConverter?.InteractPoint;

    private void Count(BigResourceData chunk)
    {
        if (chunk.Type == Objective.Currency.CurrencyType) SetProgress(Plus(ToInt(chunk.Value)));
    }
}
