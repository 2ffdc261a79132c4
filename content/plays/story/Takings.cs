namespace Content.Plays;

/// <summary>Whose work the coins come from that are picked up: that of helpers, or the player's own.</summary>
internal sealed class Takings(IWorldStage stage)
{
    private readonly WeakReference<Scene?> _scene = new(null); // a chapter may outlive it
    private double _all, _own;

    public override string ToString() => _all > 0 ? $"{_own / _all:P0} of the coins from own work" : "no coins from guests";

    /// <summary>In each frame.</summary>
    public void Note()
    {
        var scene = stage.World.Scenes.Current;
        if (_scene.TryGetTarget(out var known) && known == scene) return;
        _scene.SetTarget(scene);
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
