/*
 * Recounts the bought spots each time Progress is read and keeps no number of its own, so a
 * purchase needs no event to be counted. OnPurchased only makes Report announce the fresh count,
 * and LetGo removes the same handler that Watch added.
 */
namespace GameCore.Gameplay.Tasks;

/// <summary>Counts the horses chosen at such a spot, those from before the mission as well.</summary>
internal sealed class PurchaseHorseTaskTarget : SceneTaskTarget<PurchaseHorseObjective, HorsePurchaseSpot>
{
    public override int Progress
    {
        get
        {
            var purchased = 0;
            foreach (var spot in Things)
                if (spot.IsPurchased) purchased++;
            return purchased;
        }
    }

    protected override bool IsMeant(HorsePurchaseSpot spot) => spot.UniqueID == Objective.PurchaseSpotID;

    protected override SceneObject GetPlace(HorsePurchaseSpot spot) => spot.InteractableAreaPurchase.Object;

    protected override void Watch(HorsePurchaseSpot spot) => spot.OnPurchased += Report;

    protected override void LetGo(HorsePurchaseSpot spot) => spot.OnPurchased -= Report;

    private void Report() => InvokeOnProgressChanged(this, Progress);
}
