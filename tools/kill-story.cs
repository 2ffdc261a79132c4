#:property PublishAot=false

// Plays the whole story several times with a restless player, at 10 and at 60 frames a second, and kills the program at any moment. Each start
// has to go on with what was there; nobody may stand for ever, and nothing may be logged as an error. From the top folder, after a build:
//     dotnet run tools/kill-story.cs -- 8
// The number says how many games. What a game with a fault has stored stays, and its folder is named.
using System.Collections.Concurrent;
using System.Diagnostics;
using System.Globalization;
using System.Text.RegularExpressions;

int[] rates = [60, 10];
var games = args is [var number] ? int.Parse(number) : 8;
var faults = 0;
await Parallel.ForEachAsync(Enumerable.Range(1, games), new ParallelOptions { MaxDegreeOfParallelism = 4 }, async (seed, _) =>
{
    var story = new KilledStory(seed, rates[seed % rates.Length]);
    await story.Play();
    Interlocked.Add(ref faults, story.Faults);
});
return faults == 0 ? 0 : 1;

sealed class KilledStory(int seed, int framesASecond)
{
    private const int MostFaults = 5;
    private const double LongestStart = 3, LongestRun = 30; // seconds
    private const double LastMoments = 1.1; // seconds of the game: what has changed reaches the disk twice a second

    private readonly Random _chance = new(seed);
    private readonly string _folder = Directory.CreateTempSubdirectory($"killed-story-{seed}-").FullName;
    private List<Books> _books = []; // of the last run that came to anything
    private int _starts, _kills;

    public int Faults { get; private set; }

    private string Name => $"Game {seed} at {framesASecond} frames a second";

    public async Task Play()
    {
        var shared = Path.Combine(Path.GetTempPath(), "willowbend-cache");
        Directory.CreateDirectory(shared);
        Directory.CreateSymbolicLink(Path.Combine(_folder, "cache"), shared); // the art is made once for all of them
        var isOver = false;
        while (!isOver && Faults < MostFaults) isOver = await Run();
        Console.WriteLine($"{Name}: {_books.LastOrDefault()?.Missions} missions, {_starts} starts, {_kills} kills, {Faults} faults");
        if (Faults == 0) Directory.Delete(_folder, recursive: true);
    }

    /// True when the story has been told.
    private async Task<bool> Run()
    {
        using var game = Start();
        ConcurrentQueue<string> errors = new();
        game.ErrorDataReceived += (_, line) => { if (line.Data != null) errors.Enqueue(line.Data); };
        game.BeginErrorReadLine();
        var isKilled = false;
        var death = _chance.Next(5) == 0 ? Kill(_chance.NextDouble() * LongestStart) : null;
        List<Books> books = [];
        while (await game.StandardOutput.ReadLineAsync() is { } line)
        {
            if (Books.Read(line) is not { } found) continue;
            books.Add(found);
            death ??= Kill(_chance.NextDouble() * LongestRun);
        }
        await game.WaitForExitAsync();

        if (!errors.IsEmpty) Fault($"tells: {string.Join("\n    ", errors)}");
        if (!isKilled && game.ExitCode != 0) Fault($"ended with {game.ExitCode}");
        if (books is [var first, ..])
        {
            var last = _books.Where((_, i) => i == _books.Count - 1 || _books[i + 1].Moment > _books[^1].Moment - LastMoments).ToArray();
            if (last is not [] && !first.GoesOnFrom(last)) Fault($"begins with other books than it had:\n    {last[0]}\n    {last[^1]}\n    {first}");
            _books = books;
        }
        return !isKilled && game.ExitCode == 0;

        async Task Kill(double seconds)
        {
            await Task.WhenAny(Task.Delay(TimeSpan.FromSeconds(seconds)), game.WaitForExitAsync());
            if (game.HasExited) return;
            isKilled = true;
            _kills++;
            game.Kill();
        }
    }

    private Process Start()
    {
        _starts++;
        var away = TimeSpan.FromMinutes(_chance.Next(10) == 0 ? -_chance.Next(6000) : _chance.Next(60)); // clocks are set back as well
        var clock = (_books.LastOrDefault()?.Clock ?? new DateTime(2026, 1, 1, 8, 0, 0, DateTimeKind.Utc)) + away;
        var videos = _chance.Next(2) == 0 ? "yes" : "no";
        string[] options =
        [
            "app/bin/Release/net10.0/Willowbend.dll", "--headless", "--data", _folder, "--play", "-", "--seed", $"{_chance.Next()}",
            "--fps", $"{framesASecond}", "--clock", $"{clock:O}", "--outside", "store=yes", "rating=none", $"videos={videos}",
        ];
        var start = new ProcessStartInfo("dotnet", options) { RedirectStandardInput = true, RedirectStandardOutput = true, RedirectStandardError = true };
        var game = Process.Start(start)!;
        game.StandardInput.WriteLine("story-at-random");
        game.StandardInput.Close();
        return game;
    }

    private void Fault(string what)
    {
        Faults++;
        var copy = $"{_folder}-fault-{Faults}";
        Process.Start("cp", ["-r", _folder, copy]).WaitForExit();
        Console.WriteLine($"{Name}, start {_starts}, kept in {copy}, {what}");
    }
}

/// What the player had at a moment of a run.
sealed record Books(DateTime Clock, double Moment, int Missions, string Goods, string Horses)
{
    /// Whether it is one of the last moments, or between them. A mission may be done as soon as the scene is there.
    public bool GoesOnFrom(Books[] last) =>
        last.Any(one => one.Horses == Horses)
        && Missions >= last[0].Missions
        && Amounts.Index().All(one => IsBetween(one.Item, last.Select(books => books.Amounts[one.Index])));

    private double[] Amounts => [.. Regex.Matches(Goods, @"\d+").Select(static amount => double.Parse(amount.Value))];

    private static bool IsBetween(double one, IEnumerable<double> others) => others.Min() <= one && one <= others.Max();

    /// Such as "books 2026-01-01T08:00:00Z 0.03 12 missions, 90 Money, 5 Gem, Luna (her id)".
    public static Books? Read(string line)
    {
        if (Regex.Match(line, @"^books (\S+) (\S+) (\d+) missions((?:, \d+ \w+)+)(.*)") is not { Success: true, Groups: var words }) return null;
        var clock = DateTime.Parse(words[1].Value, CultureInfo.InvariantCulture, DateTimeStyles.AdjustToUniversal);
        var moment = double.Parse(words[2].Value, CultureInfo.InvariantCulture);
        return new(clock, moment, int.Parse(words[3].Value), words[4].Value, words[5].Value);
    }
}
