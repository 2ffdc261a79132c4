/*
 * Feeds rows with one wrong word each to the place and helper tables and checks that the error
 * names file, line and word. The text is parsed first, without complaint, and the error comes from
 * reading the row as a place or a helper.
 */
using Content.Tables;

public sealed class TableTests
{
    private const string Places = "scene\tplace\tkind\tware\tproduct\temblem\tleads to\tcoins\tknown as\n# a remark\n";
    private const string Helpers = "scene\tplace\tkind\twares\tfrom\tworks at\tsentence\tarmful\tcan\n\n";

    [Theory]
    [InlineData(Places + "Ranch\tcakes\tStnad\tcrisps", "Stnad")]
    [InlineData(Places + "Rnach\tcakes\tStand\tcrisps", "Rnach")]
    [InlineData(Places + "Ranch\tcakes\tStand\tcrsips", "crsips")]
    [InlineData(Places + "Ranch\tcakes\tStand\tcrisps\t\tCihps", "Cihps")]
    [InlineData(Places + "Ranch\tcakes\tStand\tcrisps\t\tChips\ttoilest", "toilest")]
    [InlineData(Places + "Ranch\tcakes\tStand\tcrisps\t\tChips\ttoilets\t10/2o", "2o")]
    [InlineData(Helpers + "Ranch\tbaker\tCarier", "Carier")]
    [InlineData(Helpers + "Ranch\tbaker\tCarrier\tcrisps\tcihps", "cihps")]
    [InlineData(Helpers + "Garden\tbaker\tCarrier\tcrisps\t\ttoilets", "toilets")]
    public void What_is_misspelt_is_named_with_file_and_line(string table, string word)
    {
        var line = Table.Parse("some.tsv", table).Single();
        // LeadsTo is read as well, so that a row which checks this column only on reading fails
        // too.
        var error = Assert.Throws<FormatException>(() => table.StartsWith(Places) ? new PlaceRow(line).LeadsTo : new HelperRow(line));
        Assert.StartsWith("some.tsv, line 3: ", error.Message);
        Assert.Contains($"\"{word}\"", error.Message);
    }
}
