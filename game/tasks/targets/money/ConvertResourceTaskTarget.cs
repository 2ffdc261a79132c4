/*
 * Listens to the machine whose id the objective names and adds the value of each chunk of the
 * right currency. The hint normally leads to that machine, but FindGoal sends a player without
 * wood to a source first.
 */
namespace GameCore.Gameplay.Tasks;

/// <summary>Adds up what lands in one machine.</summary>
internal sealed class ConvertResourceTaskTarget(IGameResourcesService wallet, Provisions provisions)
    : SceneTaskTarget<ConvertResourceObjective, ResourceConverter>
{
    /// <summary>Whoever has no wood, and none in the air, has to fetch some first.</summary>
    protected override SceneObject? FindGoal()
    {
        var lacksWood = Objective.Currency.CurrencyType == CurrencyType.Wood && wallet.GetCount(CurrencyType.Wood) <= 0;
        // The detour needs all of this at once: the right scene, an unfinished task, wood as the
        // currency, an empty wallet and no machine taking in. A single unit of wood in the wallet
        // is enough to lead to the machine again.
        return IsCurrentContext && !IsCompleted && lacksWood && !Things.Exists(static saw => saw.IsTakingIn) ? provisions.FindWood() : base.FindGoal();
    }

    protected override bool IsMeant(ResourceConverter machine) => machine.UniqueID == Objective.ConverterID;

    protected override SceneObject GetPlace(ResourceConverter machine) => machine.InteractPoint;

    protected override void Watch(ResourceConverter machine) => machine.OnResourceAdded += Count;

    protected override void LetGo(ResourceConverter machine) => machine.OnResourceAdded -= Count;

    private void Count(BigResourceData chunk)
    {
        if (chunk.Type == Objective.Currency.CurrencyType) SetProgress(Plus(ToInt(chunk.Value)));
    }
}
