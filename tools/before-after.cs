#:project ../engine/Engine.csproj
#:property PublishAot=false

// Holds an earlier commit against this tree, with all that is not committed yet: what is said, opened, offered and heard more or less often in the whole
// story, and which pictures differ. Nothing passes or fails: ask of each row and each pair whether you meant it. From the top folder:
//     dotnet run tools/before-after.cs -- COMMIT
// Without a commit it takes the last one. What differs most comes first. Chance makes differences, too, so a row has a number for each story: what a
// change has done shows in all of them. TestResults/before-after keeps the pictures in pairs, and each story, which tells between which missions a thing
// has happened. A game that ends early is named with its reason; of a story nothing is counted then, in neither build.
using System.Collections.Concurrent;
using System.Diagnostics;
using System.Globalization;
using System.IO.Compression;
using System.Text.RegularExpressions;
using Engine;

const string Before = "before", Now = "now", Ledger = "content/plays/watching/StoryLedger.cs", Teaching = "StoryWords.Teach(words);";
const int Rows = 60, Pairs = 60, Patch = 16; // pixels
const double Chance = 0.8; // rows that weigh less are left out

string[] rests = ["wait 7", "stick 1 0 for 0.3\nwait 7", "wait 2"]; // who rests after a mission is spoken to, asked and offered things
string[] shown = ["screens", "stables-screen", "great-moments", "garden-shows", "party", "orchard-film", "album", "faces", "opening"];
(string Scene, string[] Missions, (int X, int Z)[] Spots)[] sights =
[
    ("Ranch", ["breakItems_soda_stand", "breakItems_barn_converter", "breakItems_clear_backyard_gatehouse_1"], Grid([-24, -8, 8, 24], [-16, 0, 16])),
    ("Forest", ["breakItems_chips_stand_1"], [(-10, 0), (0, 10), (10, -10), (20, 10)]),
    ("Stables", ["breakItems_clear_backyard_gatehouse_1"], [(0, 0)]),
    ("Garden", ["breakItems_hair_2", "breakItems_spa_all"], Grid([-30, -15, 0, 15, 32], [-16, -2, 12])),
];
Play[] stories = [.. rests.Select(static (rest, i) => new Play($"story {i + 1}", i + 1, 20, TellStory(rest)))];
Play first = Show("first", "until scene = Ranch within 60\nwait 9"); // makes all art and the map, which the others find
Play[] plays = [Show("sights", LookAround()), .. shown.Select(static name => Show(name, File.ReadAllText($"tests/plays/{name}.play")))];

var commit = args is [var named] ? named : "HEAD";
const string Folder = "TestResults/before-after";
if (Directory.Exists(Folder)) Directory.Delete(Folder, recursive: true);
Directory.CreateDirectory(Folder);
var work = Directory.CreateTempSubdirectory("before-after-").FullName;
var tree = Path.Combine(work, "tree");
ConcurrentDictionary<(string Build, Play Play), string> told = []; // by each game that came to its end
try
{
    Console.WriteLine($"Two builds and {2 * (1 + stories.Length + plays.Length)} games take about three minutes on eight idle cores.");
    Run("git", "archive", "--format", "zip", "-o", $"{tree}.zip", commit);
    ZipFile.ExtractToDirectory($"{tree}.zip", tree);
    if (Directory.GetFiles(Path.Combine(tree, "content"), Path.GetFileName(Ledger), SearchOption.AllDirectories).Length == 0) LendLedger();
    foreach (var (build, from) in new[] { (Before, tree), (Now, ".") })
        Run("dotnet", "publish", Path.Combine(from, "app"), "-c", "Release", "-o", Path.Combine(work, build), "-v", "quiet", "--nologo", "-clp:ErrorsOnly");
    await Task.WhenAll(RunGame(Before, first), RunGame(Now, first));
    var games = from play in plays.Concat(stories) from build in new[] { Before, Now } select (build, play);
    await Parallel.ForEachAsync(games, async (game, _) => await RunGame(game.build, game.play));
    TellRows();
    TellPictures();
}
finally { Directory.Delete(work, recursive: true); }

static (int, int)[] Grid(int[] xs, int[] zs) => [.. from x in xs from z in zs select (x, z)];

static string TellStory(string rest) => $"until scene != Boot within 60\nledger\nrepeat 275\nfollow 1\n{rest}\nend\nwait 20\n";

string LookAround() => "outside rating=none\n" + string.Concat(
    from sight in sights
    from mission in sight.Missions
    select $"skip-to {mission}\nopen {sight.Scene}\nuntil scene = {sight.Scene} within 60\nwait 4\n"
        + string.Concat(sight.Spots.Select(static spot => $"put {spot.X} {spot.Z}\nwait 1.5\n")));

// A picture after each pause that is in no block. What is expected holds in one of the builds only.
static Play Show(string name, string text)
{
    var lines = text.Split('\n').Select((line, i) => Regex.IsMatch(line, "^(wait|until (?!scene)|follow|chapter) ") ? $"{line}\npicture {name}-{i + 1:000}.png"
        : line.StartsWith("expect ") ? "" : line);
    return new(name, 5, 60, $"quality high\n{string.Join('\n', lines)}\n");
}

// A commit from before there was a ledger gets this one.
void LendLedger()
{
    File.Copy(Ledger, Path.Combine(tree, "content", Path.GetFileName(Ledger)));
    var game = Path.Combine(tree, "content/RanchGame.cs");
    File.WriteAllText(game, File.ReadAllText(game).Replace(Teaching, $"{Teaching} StoryLedger.Teach(words);"));
}

static void Run(string program, params string[] arguments)
{
    using var run = Process.Start(program, arguments);
    run.WaitForExit();
    if (run.ExitCode != 0) throw new InvalidOperationException($"This failed: {program} {string.Join(' ', arguments)}");
}

async Task RunGame(string build, Play play)
{
    var folder = Path.Combine(work, build);
    string[] arguments = [Path.Combine(folder, "Willowbend.dll"), "--headless", "--fps", $"{play.FramesASecond}", "--seed", $"{play.Seed}", "--play", "-"];
    var start = new ProcessStartInfo("dotnet", arguments)
    {
        RedirectStandardInput = true, RedirectStandardOutput = true, RedirectStandardError = true,
        WorkingDirectory = folder, // where its pictures go
    };
    start.Environment["TMPDIR"] = start.Environment["TMP"] = folder; // or each build would write its art over that of the other
    using var game = Process.Start(start)!;
    var (output, errors) = (game.StandardOutput.ReadToEndAsync(), game.StandardError.ReadToEndAsync());
    await game.StandardInput.WriteAsync(play.Text);
    game.StandardInput.Close();
    await game.WaitForExitAsync();
    if (game.ExitCode == 0) told[(build, play)] = await output;
    else Console.WriteLine($"{play.Name}, {build}, ended early: {(await errors).Trim()}");
    if (stories.Contains(play)) File.WriteAllText(Path.Combine(Folder, $"{play.Name} {build}.txt"), await output);
}

void TellRows()
{
    Play[] whole = [.. stories.Where(story => told.ContainsKey((Before, story)) && told.ContainsKey((Now, story)))];
    Dictionary<string, int>[] was = [.. whole.Select(story => Count(told[(Before, story)]))], now = [.. whole.Select(story => Count(told[(Now, story)]))];
    var rows = was.Concat(now).SelectMany(static story => story.Keys).Distinct()
        .Select(what => new Row(what, [.. was.Select(story => story.GetValueOrDefault(what))], [.. now.Select(story => story.GetValueOrDefault(what))]))
        .Where(static row => row.Weight > Chance).OrderByDescending(static row => row.Weight).Take(Rows);
    Console.WriteLine($"{Before,20}{Now,20}  in {whole.Length} stories that came to their end in both");
    foreach (var row in rows) Console.WriteLine($"{string.Join(' ', row.Before),20}{string.Join(' ', row.Now),20}  {row.What}");
}

static Dictionary<string, int> Count(string told) =>
    Regex.Matches(told, @"^ledger (?<kind>\w+) (?<seconds>\S+) (?<what>.*?)\r?$", RegexOptions.Multiline)
        .SelectMany(static line => NameAll(line.Groups)).CountBy(static name => name).ToDictionary();

// All rows in which a line of the ledger counts.
static IEnumerable<string> NameAll(GroupCollection line)
{
    const double Readable = 1.2; // seconds
    var (kind, seconds) = (line["kind"].Value, double.Parse(line["seconds"].Value, CultureInfo.InvariantCulture));
    var what = Regex.Replace(line["what"].Value, @"\d[\d.,]*[KM]?", "#"); // what costs more now is still the same
    what = Regex.Replace(what, @"[\s\uE000-\uF8FF]+", " ").Trim(); // icons
    yield return $"{kind} {what}";
    if (kind == "waited") yield return "waited on a price that he could pay, of them all";
    if (kind != "said" || seconds >= Readable) yield break;
    yield return $"gone before one could read it: {what}";
    yield return "gone before one could read it, of all that is said";
}

void TellPictures()
{
    string[] all = [.. Directory.GetFiles(Path.Combine(work, Before), "*.png").Select(static file => Path.GetFileName(file))
        .Where(name => File.Exists(Path.Combine(work, Now, name)))];
    var unlike = all.AsParallel().Select(name => (Name: name, Patches: Compare(Read(Before, name), Read(Now, name))))
        .Where(static one => one.Patches.Count > 0).OrderByDescending(static one => one.Patches.Count).ToArray();
    foreach (var (i, (name, patches)) in unlike.Take(Pairs).Index())
    {
        Console.WriteLine($"{patches.Count,5} patches  {i + 1:00}-{name}");
        SavePair(Path.Combine(Folder, $"{i + 1:00}-{name}"), Read(Before, name), Read(Now, name), patches);
    }
    Console.WriteLine($"{unlike.Length} of {all.Length} pictures differ. {Folder} has the first: before, now, and the patches that are others now.");

    Picture Read(string build, string name)
    {
        using var file = File.OpenRead(Path.Combine(work, build, name));
        return Picture.Read(file);
    }
}

// The squares in which most pixels are clearly others.
static List<(int X, int Y)> Compare(Picture before, Picture now)
{
    const int slight = 60; // of three times 255
    var (was, has) = (before.Pixels, now.Pixels);
    return [.. from y in Enumerable.Range(0, now.Height / Patch) from x in Enumerable.Range(0, now.Width / Patch) where IsOther(x, y) select (x, y)];

    bool IsOther(int x, int y)
    {
        var others = 0;
        for (var line = y * Patch; line < (y + 1) * Patch; line++)
        {
            var start = (line * now.Width + x * Patch) * 4;
            for (var i = start; i < start + Patch * 4; i += 4)
                if (Math.Abs(was[i] - has[i]) + Math.Abs(was[i + 1] - has[i + 1]) + Math.Abs(was[i + 2] - has[i + 2]) > slight) others++;
        }
        return others > Patch * Patch / 2;
    }
}

static void SavePair(string file, Picture before, Picture now, List<(int X, int Y)> patches)
{
    var seen = new byte[now.Pixels.Length];
    foreach (var (x, y) in patches)
        for (var line = y * Patch; line < (y + 1) * Patch; line++)
        {
            var start = (line * now.Width + x * Patch) * 4;
            now.Pixels.AsSpan(start, Patch * 4).CopyTo(seen.AsSpan(start));
        }
    new Picture(now.Width, now.Height * 3, [.. before.Pixels, .. now.Pixels, .. seen]).Save(file);
}

/// A game: what it plays, and how.
sealed record Play(string Name, int Seed, int FramesASecond, string Text);

/// How often something happened in each story.
sealed record Row(string What, int[] Before, int[] Now)
{
    private const double Slight = 0.04; // of all that is counted: some steps more say nothing

    /// How far both are apart, as against what chance does: the stories of one build differ, too.
    public double Weight
    {
        get
        {
            var apart = Now.Zip(Before, static (now, before) => now - before).ToArray();
            var spread = apart.Sum(one => Math.Pow(one - apart.Average(), 2));
            var all = Now.Sum() + Before.Sum();
            return Math.Abs(apart.Sum()) / Math.Sqrt(4 + all + spread + Math.Pow(all * Slight, 2));
        }
    }
}
