namespace Content.Tables;

/// <summary>All missions in their playing order, as missions.tsv tells them.</summary>
public static class MissionTable
{
    public static readonly Mission[] All = Read();

    private static readonly Dictionary<string, Mission> ByName = All.ToDictionary(mission => mission.Name);

    /// <summary>By the end of its id.</summary>
    public static Mission? Find(string name) => ByName.GetValueOrDefault(name);

    private static Mission[] Read()
    {
        using var reader = new StreamReader(typeof(MissionTable).Assembly.GetManifestResourceStream("missions.tsv")!);
        var lines = reader.ReadToEnd().Split('\n', StringSplitOptions.RemoveEmptyEntries);
        var columns = lines[0].Split('\t');
        return [.. lines[1..].Select(line =>
        {
            var cells = line.Split('\t');
            string Cell(string column) => cells[Array.IndexOf(columns, column)];
            return new Mission(int.Parse(Cell("number")), Cell("id"), Cell("scene"), Cell("kind"), int.Parse(Cell("amount")), Cell("target"), Cell("price"),
                Cell("opens").Split("; "), Cell("sentence"), int.TryParse(Cell("tool level"), out var level) ? level : 0, int.Parse(Cell("stars")))
            {
                HasCameraHint = Cell("camera hint") == "yes", Lessons = Cell("lesson").Split(", ", StringSplitOptions.RemoveEmptyEntries),
            };
        })];
    }
}
