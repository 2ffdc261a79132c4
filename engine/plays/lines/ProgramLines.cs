/*
 * Teaches the verbs that change what surrounds the game, such as its clock, its random seed or the
 * answers of the outside world. Whatever can be checked without a running game is checked while
 * the line is read, and the action keeps only the finished value. PlayWords.Now then makes one act
 * and one frame of it. What depends on the running world, such as the object to dump, is looked up
 * when the line runs.
 */
using static Engine.PlayWords;

namespace Engine;

/// <summary>Lines that act on the program around the game.</summary>
internal static class ProgramLines
{
    private static readonly string[] Answers = ["ask", "yes", "no", "none", "on", "off"];

    public static void Teach(PlayWords words)
    {
        words.Line("clock", line =>
        {
            var by = ReadSpan(line, line.Word(0, "a time such as +8h"));
            line.EndsAfter(1);
            return Now(stage => stage.World.Clock.Shift(by));
        });
        // Leaving, the jump of the clock and the return happen within one frame. The jump must
        // stand between the other two, or the time would not pass while the player is away.
        words.Line("minimise", line =>
        {
            var away = TimeSpan.FromSeconds(line.Amount(0, "seconds"));
            line.EndsAfter(1);
            return Now(stage =>
            {
                stage.World.Presence.Leave();
                stage.World.Clock.Shift(away);
                stage.World.Presence.Return();
            });
        });
        words.Line("seed", line =>
        {
            // The cast cuts off a fraction: 3.7 gives the seed 3.
            var seed = (int)line.Amount(0, "a whole number");
            line.EndsAfter(1);
            return Now(stage => stage.World.Seed(seed));
        });
        words.Line("outside", line =>
        {
            // Exactly one = is allowed in a word. ToArray makes the lazy query run now, so a wrong
            // word is found while reading and not when the line runs.
            var answers = line.Rest().Select(word => word.Split('=') is [var party, var answer] && Answers.Contains(answer)
                ? (party, answer) : throw line.Wrong("words like videos=yes (ask, yes, no, none)", $"\"{word}\"")).ToArray();
            return Now(stage =>
            {
                // Only the named parties change. The answers lie in the host, which outlives the
                // game, so they also hold after a restart.
                foreach (var (party, answer) in answers) stage.Host.Outside[party] = answer;
            });
        });
        words.Line("restart", line => Plain(line, stage => stage.Restart()));
        words.Line("kill", line => Plain(line, stage => stage.Kill()));
        words.Line("quality", line =>
        {
            var names = string.Join(", ", Quality.Levels.Select(static level => level.Name));
            var level = Quality.Levels.FirstOrDefault(level => line.Has(0, level.Name)) ?? throw line.Wrong($"one of {names}", line.Word(0, names));
            line.EndsAfter(1);
            return Now(stage => stage.World.Views.Quality = level);
        });
        words.Line("picture", line =>
        {
            var file = line.Word(0, "a file name");
            line.EndsAfter(1);
            return Now(stage => stage.SavePicture(file));
        });
        words.Line("dump", line =>
        {
            line.EndsAfter(1);
            if (line.Count == 0) return Now(stage => stage.Print(WorldText.Of(stage.World.Root)));
            var name = line.Word(0, "an object's name");
            // The search waits until the line runs, since the object may not exist before. If it
            // is missing then, the play fails at this line.
            return Now(stage => stage.Print(WorldText.Details(WorldText.Find(stage.World, name) ?? throw line.Wrong($"an object {name}", "none"))));
        });
    }

    /// <summary>
    /// For verbs without words: any word after them is refused while reading.
    /// </summary>
    private static PlayAction Plain(PlayLine line, Action<IPlayStage> act)
    {
        line.EndsAfter(0);
        return Now(act);
    }

    private static TimeSpan ReadSpan(PlayLine line, string text)
    {
        // The pattern asks for at least two characters, an amount and its unit. "+8h" gives the
        // unit h and the amount +8, so eight hours; "-30m" goes half an hour back.
        if (text is not ([_, .., var unit])) throw line.Wrong("a time such as +8h", $"\"{text}\"");
        var amount = line.ReadNumber(text[..^1], "a time such as +8h, -30m, +10s or +2d");
        return unit switch
        {
            's' => TimeSpan.FromSeconds(amount),
            'm' => TimeSpan.FromMinutes(amount),
            'h' => TimeSpan.FromHours(amount),
            'd' => TimeSpan.FromDays(amount),
            _ => throw line.Wrong("s, m, h or d at the end of a time", $"\"{unit}\""),
        };
    }
}
