#:property PublishAot=false

// Fits the prices of the story to the pace that it should have. Run it whenever something has changed what is earned or where the arrow leads,
// and commit what it writes; no price is turned by hand. From the top folder:
//     dotnet run tools/fit-prices.cs
// Each round plays the whole story with eight chances and tells how near it is to its goals. It ends as soon as each game meets them all, so prices
// that fit stay as they are. Otherwise it goes on from the best prices so far, and mends those that are most out of step. It settles, because
// - the fewer games miss a goal, the fewer prices change, and those first that take some game too long;
// - what all rounds have told of a payment counts, so that chance decides less and less;
// - coins that are left over pay for the next one, so two that follow each other are never mended at once.
// The same game always gives the same result. A round takes two minutes on eight idle cores, and there are eight at most. On a machine that others
// use, DOTNET_PROCESSOR_COUNT=2 before it plays two games at a time. Where so much has changed that hardly any price fits, begin with a round that
// lets each cost what is earned in its time:
//     dotnet run tools/fit-prices.cs anew
using System.Diagnostics;
using System.Globalization;
using System.Text.RegularExpressions;

const string Game = "app/bin/Release/net10.0/Willowbend.dll", Table = "content/tables/missions.tsv";
const string Memory = "/dev/shm"; // a disk of its own on Linux
const int Games = 8, Rounds = 8;
const double Learning = 60, Playing = 40.5, Longest = 76; // seconds for a payment, before and after the player knows how guests are served, and in any game
const string Learned = "spendArea_barn_big_door";
const double Most = 0.2; // of a price: it changes by no more in a round
const int OneIn = 3, Fewest = 4; // of three payments one is mended in a round if no game meets its goals, and at least so many of all
const double Calmer = 0.7; // the next steps are as much of the last ones after a round that was no better
var step = 0.5; // of what a price is off
string[] brought = ["spendArea_blackmith_horseshoe_1_1", "spendArea_blackmith_horseshoe_1_2"]; // are paid with what one brings along to the garden

(string Name, string What, double Least, double Most)[] goals =
[
    ("left", "times the arrow leaves a goal that nobody has reached", 0, 20),
    ("past", "payments for which enough lies there, and it leads to work", 0, 1),
    ("payment", "seconds for a payment after the barn has opened", 39, 42),
    ("longest", "seconds for the longest", 0, 80),
    ("share", "percent of that time that go into payments", 0, 60),
    ("hours", "hours for the whole story", 2, 2.75),
];

if (args is ["anew"])
{
    Build();
    var fitted = ReadPayments(await Play("fit-prices"), @"^price (?<mission>\w+) (?<told>\d+)");
    Write(fitted.Keys.ToDictionary(static mission => mission, mission => Smooth(fitted, mission)));
}
OrderedDictionary<string, List<double>> known = []; // for each payment the seconds for a coin, in every game so far
var (best, least, fewest) = ("", double.PositiveInfinity, Games);
for (var round = 1; ; round++)
{
    Build();
    var games = await Play($"chapter \"Until the barn opens\" {Learned}", "chapter \"Afterwards\" breakItems_spa_all");
    var missing = TellGoals(games);
    if (missing == 0) break;
    var payments = ReadPayments(games, @"^ +(?<told>\d+) s  (?<mission>\w+): (?<work>(?!timber 100).*)$");
    Learn(payments);
    var off = Math.Sqrt(payments.Values.SelectMany(static seconds => seconds).Average(static one => Math.Pow(one - Playing, 2)));
    Console.WriteLine($"Round {round}: {missing} of {Games} games miss a goal, payments are {off:0.0} s off");
    if (missing + off < least) (best, least, fewest) = (File.ReadAllText(Table), missing + off, missing);
    else step *= Calmer;
    File.WriteAllText(Table, best);
    if (round == Rounds)
    {
        Console.WriteLine($"The best prices stay, with which {fewest} games miss a goal. Another run goes on from there.");
        break;
    }
    Write(Mend(fewest));
}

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
    ParallelOptions cores = new() { MaxDegreeOfParallelism = Environment.ProcessorCount };
    await Parallel.ForAsync(0, Games, cores, async (i, _) => games[i] = await PlayOne(i + 1, lines));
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

// Tells what each game has come to, and returns how many miss a goal.
int TellGoals(string[] games)
{
    const string Told = @"^Chapter ""Afterwards"" ends at (?<hours>\S+): \d+ payments of (?<payment>\d+) s, the longest (?<longest>\d+) s, "
        + @"(?<share>\d+) ?% .* left (?<left>\d+) goals .* past enough in (?<past>\d+) ";
    var tales = games.Select(static game => Regex.Match(game, Told, RegexOptions.Multiline).Groups).ToArray();
    var isMissing = new bool[games.Length];
    foreach (var (name, what, least, most) in goals)
    {
        var values = tales.Select(tale => Read(tale[name].Value)).ToArray();
        Console.WriteLine($"{what,-60}{least,4} to {most,-6}{string.Concat(values.Select(static value => $"{value,6:0.##}"))}");
        foreach (var (i, value) in values.Index()) isMissing[i] |= !(value >= least && value <= most);
    }
    return isMissing.Count(static one => one);
}

// A game that has come to a stop tells nothing.
static double Read(string told) => told == "" ? double.NaN
    : told.Contains(':') ? TimeSpan.Parse(told, CultureInfo.InvariantCulture).TotalHours : double.Parse(told, CultureInfo.InvariantCulture);

// What the games tell of each payment, from the least to the most, in the order of the story. Some are mostly paid with what is in the purse.
OrderedDictionary<string, double[]> ReadPayments(string[] games, string told)
{
    var story = File.ReadAllText(Table);
    var tales = games.SelectMany(game => Regex.Matches(game, told, RegexOptions.Multiline)).Select(static one => one.Groups);
    OrderedDictionary<string, double[]> payments = [];
    foreach (var one in tales.GroupBy(static words => words["mission"].Value).OrderBy(one => PlaceIn(story, one.Key)))
    {
        var earned = one.Count(static words => words["work"].Value != "" || !words["work"].Success);
        if (earned <= Games / 2 || brought.Contains(one.Key)) continue;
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

void Learn(OrderedDictionary<string, double[]> payments)
{
    var prices = ReadPrices();
    foreach (var (mission, seconds) in payments)
    {
        if (!known.ContainsKey(mission)) known.Add(mission, []);
        known[mission].AddRange(seconds.Select(one => one / prices[mission]));
    }
}

// New prices for those that are most out of step.
Dictionary<string, double> Mend(int missing)
{
    var prices = ReadPrices();
    var story = File.ReadAllText(Table);
    string[] payments = [.. known.Keys.OrderBy(mission => PlaceIn(story, mission))];
    var most = Math.Max(Fewest, payments.Length * missing / (OneIn * Games));
    Dictionary<string, double> mended = [];
    foreach (var (i, mission) in payments.Index().OrderByDescending(one => Unluckiest(one.Item) > Longest).ThenByDescending(one => Math.Abs(Change(one.Item))))
    {
        var price = Round(prices[mission] * (1 + Change(mission)));
        var isBesideOther = i > 0 && mended.ContainsKey(payments[i - 1]) || i + 1 < payments.Length && mended.ContainsKey(payments[i + 1]);
        if (!isBesideOther && price != prices[mission] && mended.Count < most) mended.Add(mission, price);
    }
    return mended;

    // None becomes dearer than the unluckiest game can bear, or while the player learns.
    double Change(string mission)
    {
        var isLearning = PlaceIn(story, mission) < PlaceIn(story, Learned);
        var aim = isLearning ? Learning : Playing;
        var usual = known[mission].Average() * prices[mission];
        var change = Math.Min((aim - usual) / aim, (Longest - Unluckiest(mission)) / Longest);
        return Math.Clamp(change * step, -Most, isLearning ? 0 : Most);
    }

    double Unluckiest(string mission) => known[mission].Max() * prices[mission];
}

// What each payment costs in coins.
static Dictionary<string, double> ReadPrices() => Regex.Matches(File.ReadAllText(Table), @"OBJ_(?<mission>\w+)\t\w+\tSpendArea\t.*?Money=(?<coins>\d+)")
    .ToDictionary(static one => one.Groups["mission"].Value, static one => Read(one.Groups["coins"].Value));

static void Write(Dictionary<string, double> prices)
{
    var story = File.ReadAllText(Table);
    foreach (var (mission, price) in prices)
    {
        story = Regex.Replace(story, $@"(?<=OBJ_{mission}\t.*?Money=)\d+", before =>
        {
            Console.WriteLine($"{mission}: {before} -> {Round(price)}");
            return $"{Round(price)}";
        });
    }
    File.WriteAllText(Table, story);
}

// Two digits and perhaps a five, as far as the tag shows them: 1.4K or 23.5K.
static double Round(double coins)
{
    var step = Math.Max(Math.Pow(10, Math.Floor(Math.Log10(coins)) - 1) / 2, coins < 1000 ? 10 : 100);
    return Math.Round(coins / step) * step;
}
