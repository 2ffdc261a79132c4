/*
 * Runs one endless routine from its start: choose a spot, wait until the Walker beside it has
 * arrived, count, wave for 1.5 seconds.
 */
namespace Content.Yard;

/// <summary>Walks from one spot to the next, and waves at each.</summary>
public sealed class Stroller : Component
{
    public required float Reach { get; init; }

    public int Walks { get; private set; }

    protected override void OnStarted() => Run(Stroll());

    private IEnumerator<Wait> Stroll()
    {
        var walker = Object.Get<Walker>();
        var figure = Object.FindBelow<Animator>()!;
        while (true)
        {
            // Each axis gets its own draw between -Reach and Reach: 0.75 with a Reach of 5.2 gives
            // 2.6.
            walker.GoTo(new((World.Chance.NextSingle() * 2 - 1) * Reach, 0, (World.Chance.NextSingle() * 2 - 1) * Reach));
            yield return Wait.Until(() => !walker.IsOnWay);
            Walks++;
            figure.SetBool(Cues.Waving, true);
            yield return Wait.Seconds(1.5f);
            figure.SetBool(Cues.Waving, false);
        }
    }
}
