namespace Content.Plays;

/// <summary>How sensibly the arrow leads somebody who lacks coins: it neither changes its mind on the way nor leads past what lies there.</summary>
internal sealed class Guidance(IWorldStage stage)
{
    private const float Reached = 2, AtHand = 5; // metres
    private const double Glimpse = 0.3; // seconds in which nobody has read it

    private SceneObject? _goal;
    private double _past; // seconds
    private bool _isReached, _isPast, _wasEnough; // the latter when it turned to its goal: what comes to lie there later does not call him back

    /// <summary>How often it has left a goal before the rider was there.</summary>
    public int GoalsLeft { get; private set; }

    /// <summary>For how many payments enough lay in heaps, and it led to work.</summary>
    public int PaymentsLedPast { get; private set; }

    public override string ToString() => $"the arrow left {GoalsLeft} goals on the way and led past enough in {PaymentsLedPast} payments";

    /// <summary>For each payment.</summary>
    public void Begin()
    {
        _goal = null;
        _past = 0;
        _isPast = false;
    }

    /// <summary>In each frame in which coins are lacking.</summary>
    public void Note(SceneObject? arrow, PlaceValueNumberInt lacking, double passed)
    {
        var provisions = stage.World.Scenes.Current!.Container.Get<Provisions>();
        var isEnough = provisions.Lying >= (float)lacking;
        if (arrow != _goal)
        {
            _wasEnough = isEnough;
            if (_goal != null && arrow != null && !_isReached && !IsPickedUp(_goal)) GoalsLeft++;
            (_goal, _isReached) = (arrow, false);
        }
        if (arrow == null) return;
        var away = new Legs(stage).DistanceTo(arrow.Position);
        _isReached |= away < Reached;
        var isPaid = arrow.Has<IncomeHolder>(out _) || provisions.IsServing && away < AtHand; // nobody is led away from a guest who pays in a moment
        _past = !isPaid && _wasEnough && isEnough ? _past + passed : 0;
        if (_past <= Glimpse || _isPast) return;
        _isPast = true;
        PaymentsLedPast++;
    }

    /// <summary>Coins come to whoever passes by.</summary>
    private static bool IsPickedUp(SceneObject goal) => goal.Has<IncomeHolder>(out var pile) && (pile.IsEmpty || pile.IsBeingCollected);
}
