namespace GameModules.BreakableSystem;

/// <summary>Knows when an offer may come by itself.</summary>
public interface IOfferMoment
{
    /// <param name="offer">Comes once the player rests and is led nowhere.</param>
    IEnumerator<Wait> AwaitRest(Action offer);
}
