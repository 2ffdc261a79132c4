namespace GameModules.BreakableSystem;

/// <summary>Knows when an offer may come by itself.</summary>
public interface IOfferMoment
{
    /// <param name="offer">Comes at the next pause of the rider.</param>
    IEnumerator<Wait> Await(Action offer);
}
