/*
 * Turns the words of the command line into a record that the rest of the program only reads. A
 * leading "records" or "presets" gets all words after it unread; otherwise the words go through a
 * queue, from which each option takes its name and then the values it needs. Values are checked on
 * the way, and the first word that does not fit throws a StartException with a sentence for the
 * user. An option given twice keeps its last value, while --outside adds to what is there.
 */
using System.Globalization;
using Engine;

/// <summary>What was asked for on the command line.</summary>
public sealed record Options
{
    public const string Help = """
        Willowbend Ranch

        ./run                       opens the game
        ./run --play FILE           plays a script; - reads it from standard input
        ./run --check               checks all content
        ./run --bench [NAME ...]    measures the speed; fails on garbage, on draw calls, and on
                                    a level of quality that spares the processor nothing
        ./run records FOLDER [KEY [FIELD=VALUE ...]]
                                    lists what is stored, shows a record, or changes it
        ./run presets FOLDER [save NAME [TITLE] | load NAME [keep] | delete NAME]
                                    lists the presets, or keeps what is stored under a name
        ./run presets FOLDER capture FILE | apply FILE [keep]
                                    the same with a file of its own; .gz packs it

        --in-turn                   reads such options from standard input, and starts once for all its
                                    lines. It ends with the first that fails
        --data FOLDER               where the game keeps what it remembers
        --headless                  no window, as fast as possible
        --silent-card               the same, but every frame is drawn, on a card that answers at once
        --fps 60                    frames for each second of the game without a window
        --seed N                    repeats the same chances
        --size 1280x720             of the window, or of the pictures without one
        --clock 2026-01-01T08:00:00Z
                                    the time at which the game starts; it then runs with the frames,
                                    as it always does in a play without a window
        --outside videos=yes store=no network=off
                                    how the outside world answers: ask, yes, no, none
        --log FILE                  where the log goes
        --console                   F12 opens the developer console
        """;

    public bool WantsHelp { get; private set; }
    public bool WantsCheck { get; private set; }
    /// <summary>
    /// Null when --bench was not given; empty when it came without names, which BenchCommand takes
    /// as all of them.
    /// </summary>
    public string[]? Benchmarks { get; private set; }
    public string[]? Records { get; private set; }
    public string[]? Presets { get; private set; }
    public string? Play { get; private set; }
    public string? Data { get; private set; }
    public string? Log { get; private set; }
    public bool HasConsoleKey { get; private set; }
    public bool IsHeadless { get; private set; }
    public bool HasSilentCard { get; private set; }
    /// <summary>
    /// Counts only without a window, where a frame lasts 1 / this many seconds.
    /// </summary>
    public int FramesASecond { get; private set; } = 60;
    /// <summary>
    /// Null leaves the choice to GameProgram: 1 for a play, otherwise a random one.
    /// </summary>
    public int? Seed { get; private set; }
    /// <summary>
    /// Null also lets a player's window open in the shape it was left in; a given size turns that
    /// off, and the shape is then not kept either.
    /// </summary>
    public WindowShape? Size { get; private set; }
    public DateTime? Clock { get; private set; }
    public Dictionary<string, string> Outside { get; } = [];

    /// <summary>They open the game in a window, for somebody to play. Asked when they cannot be read, too.</summary>
    public static bool AreForPlayer(string[] args) =>
        args is not ["records" or "presets", ..]
        && !args.Any(static word => word is "--help" or "-h" or "--check" or "--bench" or "--headless" or "--silent-card" or "--play");

    public static Options Read(string[] args)
    {
        // Only the first word is looked at. In "--data X records" the last word would be read as
        // an option and refused.
        if (args is ["records", ..]) return new() { Records = args[1..] };
        if (args is ["presets", ..]) return new() { Presets = args[1..] };
        var options = new Options();
        // Shared with the methods that read values, so the loop goes on behind them: in "--fps 30
        // --headless" the first turn takes two words, and the second starts at --headless.
        var left = new Queue<string>(args);
        while (left.TryDequeue(out var name)) options.Read(name, left);
        return options;
    }

    private void Read(string name, Queue<string> left)
    {
        switch (name)
        {
            case "--help" or "-h": WantsHelp = true; break;
            case "--check": WantsCheck = true; break;
            // Words is lazy, so filling the array here is what takes the names off the queue. Kept
            // as a plain sequence, they would be read as options next.
            case "--bench": Benchmarks = [.. Words(left)]; break;
            case "--console": HasConsoleKey = true; break;
            case "--headless": IsHeadless = true; break;
            case "--silent-card":
                IsHeadless = true;
                HasSilentCard = true;
                break;
            case "--play": Play = Value(name, left); break;
            case "--data": Data = Value(name, left); break;
            case "--log": Log = Value(name, left); break;
            // The lower bound of 1 also matters to GameProgram, which divides by this number.
            case "--fps": FramesASecond = Number(name, left, 1, 1000); break;
            case "--size": Size = Shape(name, left); break;
            case "--seed": Seed = Number(name, left, int.MinValue, int.MaxValue); break;
            case "--clock": Clock = Moment(name, left); break;
            case "--outside":
                foreach (var word in Words(left))
                {
                    // Exactly one equals sign is needed: "videos" and "a=b=c" are refused, while
                    // "videos=" passes with an empty answer. Whether the party or the answer is
                    // known is not checked here.
                    if (word.Split('=') is not [var party, var answer]) throw new StartException($"--outside takes words like videos=yes, not \"{word}\".");
                    Outside[party] = answer;
                }
                break;
            default: throw new StartException($"There is no option \"{name}\". ./run --help lists them all.");
        }
    }

    /// <summary>
    /// Looks before it takes, so the next option stays in the queue. With no words before it the
    /// result is empty, and that is no error.
    /// </summary>
    private static IEnumerable<string> Words(Queue<string> left)
    {
        while (left.TryPeek(out var next) && !next.StartsWith("--")) yield return left.Dequeue();
    }

    /// <summary>
    /// Refuses a following option as a value, so "--data --headless" is told as a missing folder. A
    /// single dash passes, as "--play -" and "--seed -5" need.
    /// </summary>
    private static string Value(string name, Queue<string> left) =>
        left.TryPeek(out var value) && !value.StartsWith("--") ? left.Dequeue() : throw new StartException($"{name} needs a value. ./run --help shows how.");

    private static int Number(string name, Queue<string> left, int least, int most)
    {
        var text = Value(name, left);
        // Both bounds are allowed. A number too large for an int fails to parse and gets the same
        // message as one out of range; spaces and thousands separators are refused too.
        return int.TryParse(text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var number) && number >= least && number <= most
            ? number : throw new StartException($"{name} takes a whole number from {least} to {most}, not \"{text}\".");
    }

    private static WindowShape Shape(string name, Queue<string> left)
    {
        var text = Value(name, left);
        // There must be two parts around a small x: "1280x720" gives 1280 and 720, while
        // "1280X720" stays one part and "1x2x3" makes three. Each side goes from 1 to 9999.
        return text.Split('x') is [var across, var down] && IsSide(across, out var width) && IsSide(down, out var height)
            ? new(width, height)
            : throw new StartException($"{name} takes a width and a height like 1920x1080, not \"{text}\".");

        static bool IsSide(string text, out int pixels) => int.TryParse(text, out pixels) && pixels is > 0 and < 10000;
    }

    private static DateTime Moment(string name, Queue<string> left)
    {
        var text = Value(name, left);
        // The result is in UTC. A time without a zone is taken as UTC, and one with a zone is
        // converted: 08:00:00+02:00 becomes 06:00.
        return DateTime.TryParse(text, CultureInfo.InvariantCulture, DateTimeStyles.AdjustToUniversal | DateTimeStyles.AssumeUniversal, out var moment)
            ? moment : throw new StartException($"{name} takes a moment like 2026-01-01T08:00:00Z, not \"{text}\".");
    }
}
