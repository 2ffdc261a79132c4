#:property PublishAot=false

// Fits the prices of the story to the pace that it should have, after anything has changed what is earned. From the top folder:
//     dotnet run tools/fit-prices.cs
// It plays the story many times, and mends the prices of payments that took too long, on average or in the worst of the games, or were over
// at once. Where so much has changed that no price is right any more, this first lets each cost what has been earned when its time is up:
//     dotnet run tools/fit-prices.cs anew
using System.Diagnostics;
using System.Globalization;
using System.Text.RegularExpressions;

const string Game = "app/bin/Release/net10.0/Willowbend.dll", Table = "content/tables/missions.tsv";
const int Games = 16; // chance makes 70 seconds in one of what takes 30 in another, so few of them tell little
const int Mendings = 2;
const double Learning = 60, Playing = 42, Longest = 68; // seconds for a payment, before and after the player knows how guests are served, and in any game
const string Learned = "spendArea_barn_big_door";
const string Brought = "spendArea_blackmith_horseshoe_1_2"; // is paid with what one brings along to the garden

if (args is ["anew"])
{
    Build();
    var fitted = await Play("fit-prices", @"^price (?<mission>\w+) (?<told>\d+)");
    Write(fitted, (mission, _) => Smooth(fitted, mission));
}
for (var i = 0; i < Mendings; i++)
{
    Build();
    const string Earned = @"^ +(?<told>\d+) s  (?<mission>\w+): (?!timber 100)\w"; // there is nothing behind the colon if the purse was full
    var times = await Play("chapter \"The story\" breakItems_spa_all 300", Earned);
    Write(times, (mission, price) => price * Mend(mission, times[mission]));
}

static void Build()
{
    using var build = Process.Start("dotnet", "build app -c Release -v quiet --nologo -clp:ErrorsOnly");
    build.WaitForExit();
    if (build.ExitCode != 0) throw new InvalidOperationException("It does not build.");
}

// What the games tell of each payment, from the least to the most, in the order of the story.
static async Task<OrderedDictionary<string, double[]>> Play(string line, string told)
{
    var games = new string[Games];
    ParallelOptions half = new() { MaxDegreeOfParallelism = Math.Max(Environment.ProcessorCount / 2, 1) };
    await Parallel.ForAsync(0, Games, half, async (i, _) => games[i] = await PlayOne(i + 1, line));
    var tales = games.SelectMany(game => Regex.Matches(game, told, RegexOptions.Multiline)).Select(static one => one.Groups);
    OrderedDictionary<string, double[]> payments = [];
    foreach (var one in tales.GroupBy(static words => words["mission"].Value, static words => double.Parse(words["told"].Value, CultureInfo.InvariantCulture)))
        if (one.Count() > Games / 2 && one.Key != Brought) payments.Add(one.Key, [.. one.Order()]);
    return payments;
}

static async Task<string> PlayOne(int seed, string line)
{
    string[] arguments = [Game, "--headless", "--fps", "30", "--seed", $"{seed}", "--play", "-"];
    var start = new ProcessStartInfo("dotnet", arguments) { RedirectStandardInput = true, RedirectStandardOutput = true };
    using var game = Process.Start(start)!;
    await game.StandardInput.WriteAsync($"until scene = Ranch within 60\n{line}\n");
    game.StandardInput.Close();
    return await game.StandardOutput.ReadToEndAsync();
}

// Coins that are left over pay for the next one, so neighbours may be nearer to each other than chance has made them.
static double Smooth(OrderedDictionary<string, double[]> fitted, string mission)
{
    const int OwnWeight = 6;
    var i = fitted.IndexOf(mission);
    double[] around = [.. new[] { i - 1, i + 1 }.Where(other => other >= 0 && other < fitted.Count).Select(other => fitted.GetAt(other).Value.Average())];
    return (fitted[mission].Average() * OwnWeight + around.Sum()) / (OwnWeight + around.Length);
}

// Half of what it was off, since what one payment leaves changes the next.
static double Mend(string mission, double[] seconds)
{
    var lines = File.ReadAllText(Table);
    var isLearning = lines.IndexOf($"OBJ_{mission}\t", StringComparison.Ordinal) < lines.IndexOf($"OBJ_{Learned}\t", StringComparison.Ordinal);
    var aim = isLearning ? Learning : Playing;
    var usual = 1 + (aim - seconds.Average()) / aim / 2;
    var unlucky = 1 + (Longest - seconds[^1]) / Longest / 2;
    return Math.Clamp(unlucky < 1 ? Math.Min(usual, unlucky) : usual, 0.75, isLearning ? 1 : 1.25);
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
