using Content.Sounds;

namespace Content.Plays;

/// <summary>Lets a play hear the game, and tell how loud it was.</summary>
internal static class SoundWords
{
    public static void Teach(PlayWords words)
    {
        Recording? recording = null;
        words.Line("listen", line =>
        {
            var file = line.Count > 0 ? line.Word(0, "a file name") : null;
            line.EndsAfter(1);
            return PlayWords.Now(stage =>
            {
                recording?.Dispose();
                stage.World.Container.Get<SoundBank>().Prepare(new(stage.Host.CacheFolder, stage.World.Log), "ranch");
                recording = new(stage.World, file);
            });
        });
        words.ValueOf("heard", static (stage, name) => $"{stage.World.Container.Get<SoundBank>()[name].TimesPlayed}");
        words.CostlyValue("loudness", _ => Text(recording?.Meter.Loudness));
        words.CostlyValue("peak", _ => Text(recording?.Meter.Peak));
        words.CostlyValue("limited", _ => Text(recording?.Meter.Limited));
    }

    private static string? Text(double? value) => value?.ToString("0.#");
}
