/*
 * Turns each drawing in an embedded text into one test case. The heading of a drawing is its name
 * and also holds the keys to press, and the rows below it are the map. Each case is ridden three
 * times in fresh worlds, from slightly different starts, and a failure prints the way she took.
 */
using System.Reflection;

/// <summary>Rides through each drawing of small-worlds.txt. Whoever changes how she is steered sees here at once what he has changed.</summary>
public sealed class SteeringTests
{
    private const float NextToNothing = 0.5f; // metres by which she may be taken back
    private const float AMoment = 0.1f; // seconds
    private const string Begin = "\n== ";

    private static readonly Dictionary<string, string> Drawings = Read();

    public static TheoryData<string> Names => [.. Drawings.Keys];

    [Theory]
    [MemberData(nameof(Names))]
    public void She_gets_to_where_the_keys_lead(string name)
    {
        // The keys follow the first colon and space of the heading, so each heading needs one.
        var keys = name[(name.IndexOf(": ", StringComparison.Ordinal) + 2)..];
        foreach (var aside in (float[])[-0.1f, 0, 0.1f]) // nobody begins on the spot
        {
            var drawing = new Drawing(Drawings[name]);
            using var world = new SmallWorld(drawing);
            world.Ride(keys, aside);
            var way = $"She began {aside:0.0} m to the right of @ and went from 0 to 9:\n{drawing.Show(world.Way)}";
            Assert.True(world.IsThere, $"She has not come to *. {way}");
            Assert.True(world.Lost < NextToNothing, $"She was taken back by {world.Lost:0.0} m. {way}");
            Assert.False(world.IsProvenWrong, $"She has refused a leap, and then leapt. {way}");
            // Only drawings whose name begins with "clear" are held to this limit.
            var isClear = world.Inside < AMoment || !name.StartsWith("clear", StringComparison.Ordinal);
            Assert.True(isClear, $"She was in something for {world.Inside:0.00} s. {way}");
        }
    }

    private static Dictionary<string, string> Read()
    {
        using var file = new StreamReader(Assembly.GetExecutingAssembly().GetManifestResourceStream("small-worlds")!);
        // Whatever stands before the first heading is dropped.
        var rows = file.ReadToEnd().ReplaceLineEndings("\n").Split(Begin)[1..];
        // Only line breaks are trimmed, as leading spaces belong to the map. Two equal headings
        // would throw here.
        return rows.Select(static row => row.Split('\n', 2)).ToDictionary(static row => row[0], static row => row[1].Trim('\n'));
    }
}
