using Content.Interface;

namespace Content.Economy;

/// <summary>
/// How much of his wood the rider gives a saw: all of it if he was sent there. Otherwise he is asked before it takes anything, and keeps what the mission
/// wants in another saw.
/// </summary>
internal sealed class FeedsSaw(string saw, StaysForIt consent) : Component
{
    private const float Moment = 1; // second

    private TaskLoader? _story; // none where no missions run
    private Intent? _rider;

    private int MeantElsewhere => _story?.CurrentTask is { Target: { IsCompleted: false } feeding, Objective: ConvertResourceObjective wish } && wish.ConverterID != saw
        ? feeding.MaxProgress - feeding.Progress : 0;

    /// <summary>Another saw is to get all that he has.</summary>
    public bool KeepsAll(long wood) => wood > 0 && wood <= MeantElsewhere;

    public long Portion(long wood)
    {
        if (_rider?.Goal == Object) return wood;
        var spare = wood - MeantElsewhere;
        if (spare <= 0) return 0;
        if (!consent.IsSaid && _rider?.Rested() > Moment) consent.Say($"If I stay, I feed it {spare} {Icon.Wood.Inline}.");
        return consent.HasAgreed ? spare : 0;
    }

    protected override void OnStarted() => _story = World.Find<TaskLoader>();

    [Inject]
    private void Construct(Intent? rider = null) => _rider = rider;
}
