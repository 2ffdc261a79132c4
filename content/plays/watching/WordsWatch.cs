namespace Content.Plays;

/// <summary>
/// "watch-words" looks on from there, until it is said again or the game restarts. "words-back" is how often words have gone before they were over, and
/// come back, so that one reads them twice.
/// </summary>
internal sealed class WordsWatch : LooksOn
{
    private const float Seen = 0.3f, Gone = 0.25f; // of their opacity

    private readonly Dictionary<SpeechBubbleWUI, bool> _said = []; // and whether they have gone
    private readonly IPlayStage _stage;
    private int _back;

    private WordsWatch(IPlayStage stage) => _stage = stage;

    public static void Teach(PlayWords words) => Teach<WordsWatch>(words, "watch-words", static stage => new(stage),
        ("words-back", static watch => $"{watch._back}"));

    protected override void Look()
    {
        foreach (var bubble in Working<SpeechBubbleWUI>(_stage.World))
        {
            var seen = bubble.Object.FindAbove<Canvas>()!.Opacity;
            if (bubble.Content.Opacity < Seen) _said.Remove(bubble);
            else if (seen < Gone && _said.ContainsKey(bubble)) _said[bubble] = true;
            else if (seen > Seen && _said.TryGetValue(bubble, out var hasGone) && hasGone)
            {
                _back++;
                _stage.Print($"\"{bubble.SpeechText.Value}\" is seen once more");
                _said[bubble] = false;
            }
            else if (seen > Seen) _said[bubble] = false;
        }
    }
}
