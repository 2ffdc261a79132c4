namespace Content.Tables;

/// <summary>One line of a table. Whatever cannot be read in it is an error that names the file and the line.</summary>
public sealed class TableLine
{
    private readonly string[] _columns, _cells;

    public TableLine(string where, string[] columns, string[] cells)
    {
        Where = where;
        _columns = columns;
        _cells = cells;
        if (cells.Length > columns.Length) throw Wrong($"{cells.Length} cells stand below {columns.Length} headings");
    }

    /// <summary>File and line.</summary>
    public string Where { get; }

    /// <summary>Cells at the end of a line may be left out; they are empty.</summary>
    public string this[string column] => Array.IndexOf(_columns, column) switch
    {
        < 0 => throw Wrong($"there is no column \"{column}\""),
        var index => index < _cells.Length ? _cells[index] : "",
    };

    public bool Has(string column) => this[column] != "";

    public int Number(string column) => ToNumber(this[column]);

    public bool IsYes(string column) => this[column] switch
    {
        "yes" => true,
        "no" => false,
        var other => throw Wrong($"\"{other}\" is neither yes nor no"),
    };

    public T Kind<T>(string column) where T : struct, Enum => ToKind<T>(this[column]);

    public string[] List(string column, char between = ',') =>
        this[column].Split(between, StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);

    public int ToNumber(string word) => int.TryParse(word, out var number) ? number : throw Wrong($"\"{word}\" is no number");

    public T ToKind<T>(string word) where T : struct, Enum =>
        Enum.IsDefined(typeof(T), word) ? Enum.Parse<T>(word) : throw Wrong($"there is no {typeof(T).Name} \"{word}\"");

    public FormatException Wrong(string what) => new($"{Where}: {what}");
}
