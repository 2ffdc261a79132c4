/// <summary>
/// How the world outside the computer answers, since the game asks nobody there: as the player is asked to decide ("ask"),
/// always "yes", always "no", or not at all ("none").
/// </summary>
public sealed class Outside(World world)
{
    private readonly Host? _host = world.Container.Find<Host>();

    public string ModeOf(string party) => _host?.Outside.GetValueOrDefault(party) ?? "ask";

    /// <summary>An answer comes in a later frame than its question, before anything moves.</summary>
    public void Answer(Action answer) => world.Frame.Post(answer);
}
