#:property PublishAot=false

// Fits the prices of the story to the pace that it should have. Run it whenever something has changed what is earned or where the arrow leads,
// and commit what it writes; no price is turned by hand. From the top folder:
//     dotnet run tools/fit-prices.cs
// Each round plays the whole story with eight chances, tells how near it is to its goals, and mends the prices of payments that are out of step.
// It ends as soon as each game meets all goals, so prices that fit stay as they are, or keeps the best prices of five rounds. The same game always
// gives the same result. A round takes two minutes on eight idle cores. Where so much has changed that hardly any price fits, begin with a round
// that lets each cost what is earned in its time:
//     dotnet run tools/fit-prices.cs anew
using System.Diagnostics;
using System.Globalization;
using System.Text.RegularExpressions;

const string Game = "app/bin/Release/net10.0/Willowbend.dll", Table = "content/tables/missions.tsv";
const string Memory = "/dev/shm"; // a disk of its own on Linux
const int Games = 8, Rounds = 5;
const double Learning = 60, Playing = 42, Longest = 76; // seconds for a payment, before and after the player knows how guests are served, and in any game
const double Near = 6; // seconds by which a payment may miss that
const string Learned = "spendArea_barn_big_door";
string[] brought = ["spendArea_blackmith_horseshoe_1_1", "spendArea_blackmith_horseshoe_1_2"]; // are paid with what one brings along to the garden

(string Name, string What, double Least, double Most)[] goals =
[
    ("left", "times the arrow leaves a goal that nobody has reached", 0, 40),
    ("past", "payments for which enough lies there, and it leads to work", 0, 1),
    ("payment", "seconds for a payment after the barn has opened", Playing - 3, Playing),
    ("longest", "seconds for the longest", 0, 80),
    ("share", "percent of that time that go into payments", 0, 60),
    ("hours", "hours for the whole story", 2, 2.75),
];

if (args is ["anew"])
{
    Build();
    var fitted = ReadPayments(await Play("fit-prices"), @"^price (?<mission>\w+) (?<told>\d+)");
    Write(fitted, (mission, _) => Smooth(fitted, mission));
}
var (best, fewest) = ("", int.MaxValue);
for (var round = 1; fewest > 0 && round <= Rounds; round++)
{
    Build();
    var games = await Play($"chapter \"Until the barn opens\" {Learned}", "chapter \"Afterwards\" breakItems_spa_all");
    var missed = TellGoals(games);
    if (missed < fewest) (best, fewest) = (File.ReadAllText(Table), missed);
    var times = ReadPayments(games, @"^ +(?<told>\d+) s  (?<mission>\w+): (?<work>(?!timber 100).*)$");
    Write(times, (mission, price) => price * Mend(mission, times[mission]));
}
File.WriteAllText(Table, best);

static void Build()
{
    using var build = Process.Start("dotnet", "build app -c Release -v quiet --nologo -clp:ErrorsOnly");
    build.WaitForExit();
    if (build.ExitCode != 0) throw new InvalidOperationException("It does not build.");
}

// What each game prints.
static async Task<string[]> Play(params string[] lines)
{
    var games = new string[Games];
    await Parallel.ForAsync(0, Games, async (i, _) => games[i] = await PlayOne(i + 1, lines));
    return games;
}

static async Task<string> PlayOne(int seed, string[] lines)
{
    string[] arguments = [Game, "--headless", "--fps", "30", "--seed", $"{seed}", "--play", "-"];
    var start = new ProcessStartInfo("dotnet", arguments) { RedirectStandardInput = true, RedirectStandardOutput = true };
    if (Directory.Exists(Memory)) start.Environment["TMPDIR"] = Memory; // a third of the time would go into what is stored
    using var game = Process.Start(start)!;
    await game.StandardInput.WriteAsync($"until scene = Ranch within 60\n{string.Join('\n', lines)}\n");
    game.StandardInput.Close();
    return await game.StandardOutput.ReadToEndAsync();
}

// Tells what each game has come to, and returns how many goals were missed.
int TellGoals(string[] games)
{
    const string Told = @"^Chapter ""Afterwards"" ends at (?<hours>\S+): \d+ payments of (?<payment>\d+) s, the longest (?<longest>\d+) s, "
        + @"(?<share>\d+) ?% .* left (?<left>\d+) goals .* past enough in (?<past>\d+) ";
    var tales = games.Select(static game => Regex.Match(game, Told, RegexOptions.Multiline).Groups).ToArray();
    var missed = 0;
    foreach (var (name, what, least, most) in goals)
    {
        var values = tales.Select(tale => Read(tale[name].Value)).ToArray();
        Console.WriteLine($"{what,-60}{least,4} to {most,-6}{string.Concat(values.Select(static value => $"{value,6:0.##}"))}");
        missed += values.Count(value => !(value >= least && value <= most));
    }
    return missed;
}

// A game that has come to a stop tells nothing.
static double Read(string told) => told == "" ? double.NaN
    : told.Contains(':') ? TimeSpan.Parse(told, CultureInfo.InvariantCulture).TotalHours : double.Parse(told, CultureInfo.InvariantCulture);

// What the games tell of each payment, from the least to the most, in the order of the story. Some are always paid with what is in the purse.
OrderedDictionary<string, double[]> ReadPayments(string[] games, string told)
{
    var story = File.ReadAllText(Table);
    var tales = games.SelectMany(game => Regex.Matches(game, told, RegexOptions.Multiline)).Select(static one => one.Groups);
    OrderedDictionary<string, double[]> payments = [];
    foreach (var one in tales.GroupBy(static words => words["mission"].Value).OrderBy(one => PlaceIn(story, one.Key)))
    {
        var isEarned = one.Any(static words => words["work"].Value != "" || !words["work"].Success);
        if (!isEarned || one.Count() <= Games / 2 || brought.Contains(one.Key)) continue;
        payments.Add(one.Key, [.. one.Select(static words => Read(words["told"].Value)).Order()]);
    }
    return payments;
}

static int PlaceIn(string story, string mission) => story.IndexOf($"OBJ_{mission}\t", StringComparison.Ordinal);

// Coins that are left over pay for the next one, so neighbours may be nearer to each other than chance has made them.
static double Smooth(OrderedDictionary<string, double[]> fitted, string mission)
{
    const int OwnWeight = 6;
    var i = fitted.IndexOf(mission);
    double[] around = [.. new[] { i - 1, i + 1 }.Where(other => other >= 0 && other < fitted.Count).Select(other => fitted.GetAt(other).Value.Average())];
    return (fitted[mission].Average() * OwnWeight + around.Sum()) / (OwnWeight + around.Length);
}

// Half of what it was off, since what one payment leaves changes the next. None becomes dearer than the unluckiest game can bear.
static double Mend(string mission, double[] seconds)
{
    var story = File.ReadAllText(Table);
    var isLearning = PlaceIn(story, mission) < PlaceIn(story, Learned);
    var aim = isLearning ? Learning : Playing;
    var (usual, unluckiest) = (seconds.Average(), seconds[^1]);
    if (Math.Abs(usual - aim) <= Near && unluckiest <= Longest) return 1;
    var most = Math.Clamp((1 + Longest / unluckiest) / 2, 0.75, isLearning ? 1 : 1.25);
    return Math.Clamp(1 + (aim - usual) / aim / 2, 0.75, most);
}

static void Write(OrderedDictionary<string, double[]> payments, Func<string, double, double> newPrice)
{
    var lines = File.ReadAllLines(Table);
    var column = lines.Select(static line => Array.IndexOf(line.Split('\t'), "price")).First(static column => column >= 0);
    for (var i = 0; i < lines.Length; i++)
    {
        var cells = lines[i].Split('\t');
        var mission = cells[0].Split("OBJ_")[^1];
        if (!payments.ContainsKey(mission)) continue;
        var price = Regex.Replace(cells[column], @"(?<=Money=)\d+", coins => $"{Round(newPrice(mission, int.Parse(coins.Value)))}");
        if (price == cells[column]) continue;
        Console.WriteLine($"{mission}: {cells[column]} -> {price}");
        cells[column] = price;
        lines[i] = string.Join('\t', cells);
    }
    File.WriteAllLines(Table, lines);
}

// Two digits and perhaps a five: 1,450 or 23,500.
static double Round(double coins)
{
    var step = Math.Max(Math.Pow(10, Math.Floor(Math.Log10(coins)) - 1) / 2, 10);
    return Math.Round(coins / step) * step;
}
