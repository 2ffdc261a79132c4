using Content.Talkers;

namespace Content.Places;

/// <summary>
/// The famous guest has been welcomed, but where she is to pay the horses wait for something. The rider says so once on each of her visits, and again
/// beside her. As long as it keeps her on the carpet, a picture of it hovers over her.
/// </summary>
/// <param name="next">Where she will pay.</param>
/// <param name="bubble">Over the carpet.</param>
internal sealed class FamousAppetite(Site next, InteractionProgressBarWUI bubble) : Component
{
    private const float Look = 0.5f, Patience = 3; // seconds: the latter for whoever is just bringing some
    private const float Beside = 4, OnCarpet = 1; // metres

    private readonly string _words = $"The film star pays once her horse has had its {next.Ware.Called}!";
    private readonly AddIncomeInteractionBehavior _payment = next.Object.All<AddIncomeInteractionBehavior>().Single();
    private readonly WaitItemInHolderInteractionBehavior _wish = next.Object.All<WaitItemInHolderInteractionBehavior>().Single(); // also of who is before her

    private bool IsHungry => _payment.HasPromise && _wish.IsWaiting;

    private bool IsKept => IsHungry && World.Find<HorseActor>(static guest => guest.IsReward) is { } star
        && Vector3.Distance(star.Object.Position, Object.Position) < OnCarpet;

    protected override void OnCreated()
    {
        bubble.HideImmediately();
        Object.AddChild("Waits for her turn").Add(new Remark(Beside, () => IsKept ? _words : null));
    }

    protected override void OnEnabled() => Run(Watch());

    private IEnumerator<Wait> Watch()
    {
        for (var waited = 0f; ;)
        {
            yield return Wait.Seconds(Look);
            if (IsKept) bubble.Show();
            else bubble.Hide();
            if (!_payment.HasPromise) waited = 0;
            else if (IsHungry && waited <= Patience && (waited += Look) > Patience) Run(World.Find<OwnWords>()!.SayInTime(() => _words));
        }
    }
}
