#:property PublishAot=false

// Fits the prices of the story to the pace that it should have, after anything has changed what is earned. From the top folder:
//     dotnet run tools/fit-prices.cs
// It plays the story several times side by side and lets each payment cost what has been earned when its time is up. Then it plays the story
// with these prices, and mends those that took too long or were paid at once. A quarter of an hour later they stand in missions.tsv.
using System.Diagnostics;
using System.Globalization;
using System.Text.RegularExpressions;

const string Game = "app/bin/Release/net10.0/Willowbend.dll", Table = "content/tables/missions.tsv";
const int Chances = 4; // as many games are played side by side
const int Mendings = 2;
const double Learning = 60, Playing = 42; // seconds for a payment, before and after the player knows how guests are served
const string Learned = "spendArea_barn_big_door";

Build();
var fitted = await Play("fit-prices", @"^price (\w+) (\d+)");
Write(fitted, (mission, _) => Smooth(mission));
for (var i = 0; i < Mendings; i++)
{
    Build();
    var times = await Play("chapter \"The story\" breakItems_spa_all 300", @"^ +(\d+) s  (\w+):", isTimeFirst: true);
    Write(fitted, (mission, price) => price * Mend(mission, times[mission]));
}

static void Build()
{
    using var build = Process.Start("dotnet", "build app -c Release -v quiet --nologo -clp:ErrorsOnly");
    build.WaitForExit();
    if (build.ExitCode != 0) throw new InvalidOperationException("It does not build.");
}

// The average of what the games tell of each payment, in the order of the story.
static async Task<OrderedDictionary<string, double>> Play(string line, string told, bool isTimeFirst = false)
{
    var games = await Task.WhenAll(Enumerable.Range(1, Chances).Select(seed => PlayOne(seed, line)));
    OrderedDictionary<string, double> averages = [];
    var tales = games.SelectMany(game => Regex.Matches(game, told, RegexOptions.Multiline)).Select(one => one.Groups);
    foreach (var one in tales.GroupBy(words => words[isTimeFirst ? 2 : 1].Value, words => double.Parse(words[isTimeFirst ? 1 : 2].Value, CultureInfo.InvariantCulture)))
        if (one.Count() > Chances / 2) averages.Add(one.Key, one.Average());
    return averages;
}

static async Task<string> PlayOne(int seed, string line)
{
    var start = new ProcessStartInfo("dotnet", [Game, "--headless", "--seed", $"{seed}", "--play", "-"]) { RedirectStandardInput = true, RedirectStandardOutput = true };
    using var game = Process.Start(start)!;
    await game.StandardInput.WriteAsync($"until scene = Ranch within 60\n{line}\n");
    game.StandardInput.Close();
    return await game.StandardOutput.ReadToEndAsync();
}

// Coins that are left over pay for the next one, so neighbours may be nearer to each other than chance has made them.
double Smooth(string mission)
{
    const int OwnWeight = 6;
    var i = fitted.IndexOf(mission);
    double[] around = [.. new[] { i - 1, i + 1 }.Where(other => other >= 0 && other < fitted.Count).Select(other => fitted.GetAt(other).Value)];
    return (fitted[mission] * OwnWeight + around.Sum()) / (OwnWeight + around.Length);
}

// Half of what it was off, since what one payment leaves changes the next.
static double Mend(string mission, double seconds)
{
    var lines = File.ReadAllText(Table);
    var isLearning = lines.IndexOf($"OBJ_{mission}\t", StringComparison.Ordinal) < lines.IndexOf($"OBJ_{Learned}\t", StringComparison.Ordinal);
    var aim = isLearning ? Learning : Playing;
    return Math.Clamp(1 + (aim - seconds) / aim / 2, 0.6, isLearning ? 1 : 1.4);
}

static void Write(OrderedDictionary<string, double> payments, Func<string, double, double> newPrice)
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
