using Content.Interface;
using Content.Talkers;

namespace Content.Places;

/// <summary>The rider tells of the famous guest, wherever on the ranch he is: that she has come, and what she has paid.</summary>
internal sealed class FamousNews(VipRvInteraction welcome, AddIncomeInteractionBehavior payment) : Component
{
    private static readonly string[] Arrivals =
    [
        "A film star waits on the red carpet before the barn!",
        "What a hat! A film star, on the red carpet before the barn.",
        "The film star has come! See the red carpet before the barn.",
    ];

    private Sayings _sayings = null!;

    protected override void OnCreated()
    {
        welcome.OnStartedInteraction += Announce;
        payment.OnPromiseKept += Praise;
    }

    protected override void OnDestroyed()
    {
        welcome.OnStartedInteraction -= Announce;
        payment.OnPromiseKept -= Praise;
    }

    [Inject]
    private void Construct(Sayings sayings) => _sayings = sayings;

    private void Announce(InteractionBehaviorBase step)
    {
        if (welcome.IsWaiting) Run(Tell(_sayings.Choose(Arrivals), () => welcome.IsWaiting));
    }

    private void Praise(PlaceValueNumberInt amount) => Run(Tell($"The film star has paid {amount:short} {Icon.Coin.Inline}!", static () => true));

    /// <summary>As soon as he can be heard, if it still holds.</summary>
    private IEnumerator<Wait> Tell(string words, Func<bool> holds)
    {
        while (World.Find<OwnWords>() is not { IsSilent: true }) yield return Wait.Frame;
        if (holds()) World.Find<OwnWords>()!.Say(words);
    }
}
