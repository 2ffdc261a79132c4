/// <summary>
/// How the world outside the computer answers, since the game asks nobody there: as the player is asked to decide ("ask"),
/// always "yes", always "no", or not at all ("none").
/// </summary>
internal sealed class Outside(World world)
{
    private readonly Host? _host = world.Container.Find<Host>();
    private int _openCards;
    private float _speed; // of the game before the first of them

    public string ModeOf(string party, string usual = "ask") => _host?.Outside.GetValueOrDefault(party) ?? usual;

    /// <summary>An answer comes in a later frame than its question, before anything moves.</summary>
    public void Answer(Action answer) => world.Frame.Post(answer);

    /// <summary>Lays a card over everything. The game stands still until it is gone, and only then hears the answer.</summary>
    public TCard Ask<TCard>(Template template, Action<bool> onAnswer) where TCard : Component, IQuestionCard
    {
        if (_openCards++ == 0) _speed = world.Clock.Scale;
        world.Clock.Scale = 0;
        var card = template.Copy(world.Container, world.Lasting).Get<TCard>();
        card.OnEnded += isYes => Answer(() =>
        {
            card.Object.Destroy();
            card.Object.Active = false; // input and picture are the game's again before it hears the answer
            if (--_openCards == 0) world.Clock.Scale = _speed;
            onAnswer(isYes);
        });
        return card;
    }
}
