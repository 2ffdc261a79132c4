using Content.Interface;
using Content.Talkers;

namespace Content.Economy;

/// <summary>
/// How much of his wood the rider gives a saw: at once only what he was sent there with, which is what the mission asks for, or a stock of planks where some
/// are lacking. While it saws those he may wait beside it. He is asked before it takes any more, and keeps what the mission wants in another saw.
/// </summary>
internal sealed class FeedsSaw(string saw, StaysForIt consent) : Component
{
    private const long Stock = 100; // planks for the next prices, which saves him the way

    private ResourceConverter _machine = null!;
    private TaskLoader? _story; // none where no missions run
    private Intent? _rider;
    private bool _isGiving;
    private double? _servedAt; // who has given what he came with, or waited for his planks, has come for nothing else until he takes a step

    private (long Amount, bool IsHere) Wish => MissionNeeds.Input(_story?.CurrentTask, saw);

    private long Planks => MissionNeeds.Of(_story?.CurrentTask, CurrencyType.Plank);

    private bool IsSawingForHim => Planks > 0 && _machine.Remaining > 0;

    /// <summary>Another saw is to get all that he has.</summary>
    public bool KeepsAll(long wood) => wood > 0 && Wish is { IsHere: false } other && wood <= other.Amount;

    /// <summary>Asked again when that has landed, for as long as he stands there and has more.</summary>
    public long Portion(long wood)
    {
        if (_isGiving || IsSawingForHim) _servedAt = World.Clock.Time;
        var wish = Wish;
        var portion = wish.IsHere ? wish.Amount : _rider?.Goal == Object ? Math.Max(Planks - _machine.Remaining, Stock) : Unasked(wood - wish.Amount);
        _isGiving = portion > 0;
        return Math.Min(wood, portion);
    }

    protected override void OnStarted()
    {
        _machine = Object.FindAbove<ResourceConverter>()!;
        _machine.InteractableArea.OnAreaExit += _ => _isGiving = false;
        _story = World.Find<TaskLoader>();
    }

    [Inject]
    private void Construct(IMessagingClient messages, Intent? rider = null)
    {
        _rider = rider;
        messages.Subscribe<ResourceUpdateMessage>(Hear, SubscriptionType.Disposable);
    }

    private void Hear(ResourceUpdateMessage change)
    {
        if (change.ResourceType == CurrencyType.Plank && change.ChangeAmount > 0) _servedAt = World.Clock.Time;
    }

    private long Unasked(long rest)
    {
        if (rest <= 0 || _servedAt is { } since && _rider?.HasSteppedSince(since + Intent.Plain) != true) return 0;
        if (!consent.IsSaid && _rider?.Rested() > Intent.Plain) consent.Say($"If I stay, I feed it {rest}{Icon.Wood.Inline}.");
        return consent.HasAgreed ? rest : 0;
    }
}
