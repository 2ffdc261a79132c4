namespace GameCore.Gameplay.Tasks;

/// <summary>Adds up what lands in one machine.</summary>
public sealed class ConvertResourceTaskTarget : SceneTaskTarget<ConvertResourceObjective, ResourceConverter>
{
    protected override bool IsMeant(ResourceConverter machine) => machine.UniqueID == Objective.ConverterID;

    protected override SceneObject GetPlace(ResourceConverter machine) => machine.InteractPoint;

    protected override void Watch(ResourceConverter machine) => machine.OnResourceAdded += Count;

    protected override void LetGo(ResourceConverter machine) => machine.OnResourceAdded -= Count;

    private void Count(BigResourceData chunk)
    {
        if (chunk.Type == Objective.Currency.CurrencyType) SetProgress(Plus(ToInt(chunk.Value)));
    }
}
