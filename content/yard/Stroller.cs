/// <summary>Walks from one spot to the next, with a little rest between.</summary>
public sealed class Stroller : Component
{
    public required float Reach { get; init; }

    public int Walks { get; private set; }

    protected override void OnStarted() => Run(Stroll());

    private IEnumerator<Wait> Stroll()
    {
        var walker = Object.Get<Walker>();
        while (true)
        {
            walker.GoTo(new((World.Chance.NextSingle() * 2 - 1) * Reach, 0, (World.Chance.NextSingle() * 2 - 1) * Reach));
            yield return Wait.Until(() => !walker.IsOnWay);
            Walks++;
            yield return Wait.Seconds(0.5f);
        }
    }
}
