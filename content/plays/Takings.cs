namespace Content.Plays;

/// <summary>Whose work the coins come from that are picked up: that of helpers, or the player's own.</summary>
internal sealed class Takings(IWorldStage stage)
{
    private Scene? _scene;
    private double _all, _own;

    public override string ToString() => _all > 0 ? $"{_own / _all:P0} of the coins from own work" : "no coins from guests";

    /// <summary>In each frame.</summary>
    public void Note()
    {
        if (stage.World.Scenes.Current == _scene) return;
        _scene = stage.World.Scenes.Current;
        foreach (var payment in stage.World.All<AddIncomeInteractionBehavior>())
            if (payment.IncomeHolder is IncomeHolder pile && payment.Object.FindAbove<ActorInteractablePlace>() is { } place)
                pile.OnCredited += coins => Count(place, (float)coins.Value);
    }

    private void Count(ActorInteractablePlace place, float coins)
    {
        _all += coins;
        if (!HandWork.IsLeftToHelpers(place)) _own += coins;
    }
}
