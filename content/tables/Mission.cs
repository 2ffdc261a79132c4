namespace Content.Tables;

/// <summary>One line of the table of missions.</summary>
public sealed class Mission(TableLine row, int number)
{
    public TableLine Line { get; } = row;

    /// <summary>Its place in the story, counted from 1. Whatever is written down names a mission by its name, since rows come and go.</summary>
    public int Number { get; } = number;

    public string Id { get; } = row["id"];
    public LevelEnum Scene { get; } = row.Kind<LevelEnum>("scene");
    public MissionKind Kind { get; } = row.Kind<MissionKind>("kind");
    public int Amount { get; } = row.Number("amount");
    public int Stars { get; } = row.Number("stars");
    public string Sentence { get; } = row["sentence"];

    /// <summary>What the scenes call it: the end of its id.</summary>
    public string Name { get; } = row["id"].Split("OBJ_")[^1];

    /// <summary>Written as in "Money=150 Wood=20".</summary>
    public IReadOnlyList<(CurrencyType Currency, int Amount)> Price { get; } = [.. row.List("price", ' ').Select(part => ReadCost(row, part))];

    /// <summary>What nobody can do it without getting. Written like a price.</summary>
    public IReadOnlyList<(CurrencyType Currency, int Amount)> SureDrops { get; } = [.. row.List("sure drops", ' ').Select(part => ReadCost(row, part))];

    /// <summary>The breakable thing that it is known by, if it clears something away.</summary>
    public string Look { get; } = row["look"];

    /// <summary>Of the player. Until then what it clears away waits, so that few prices stand open at a time.</summary>
    public int FromLevel { get; } = row.Has("from level") ? row.Number("from level") : 0;

    /// <summary>The place whose opening makes it pointless, and so ends it as well.</summary>
    public string AlsoEndsWith { get; } = row["also ends with"];

    public IReadOnlyList<Gift> Gifts { get; } = [.. row.List("gives").Select(gift => ReadGift(row, gift))];

    /// <summary>The camera looks there when it starts.</summary>
    public bool HasCameraHint { get; } = row.IsYes("camera hint");

    /// <summary>What the player is taught on the way, in order.</summary>
    public string[] Lessons { get; } = row.List("lesson");

    public bool IsPayment => Price.Count > 0;

    /// <summary>The mission whose end makes its price appear. Without one, the scene opens the price by itself.</summary>
    public Mission? Opener => Line.Has("opened by") ? MissionTable.Named(Line["opened by"], Line) : null;

    /// <summary>The scene that it leads to, or the currency that it is about.</summary>
    public T Target<T>() where T : struct, Enum => Line.Kind<T>("target");

    /// <summary>The name of what it gives of that kind, if anything.</summary>
    public string? Gives(GiftKind kind) => Gifts.FirstOrDefault(gift => gift.Kind == kind)?.Name;

    public override string ToString() => Name;

    private static (CurrencyType, int) ReadCost(TableLine row, string text) => text.Split('=') is [var currency, var amount]
        ? (row.ToKind<CurrencyType>(currency), row.ToNumber(amount))
        : throw row.Wrong($"\"{text}\" is no price");

    private static Gift ReadGift(TableLine row, string text) =>
        text.Split(' ', 2) is [var kind, var name] ? new(row.ToKind<GiftKind>(kind), name) : throw row.Wrong($"\"{text}\" is no gift");
}
