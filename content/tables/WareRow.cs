using Content.Interface;

namespace Content.Tables;

/// <summary>One line of wares.tsv: something that is carried.</summary>
public sealed class WareRow(TableLine row)
{
    public static readonly WareRow[] All = [.. Table.Read("wares.tsv").Select(row => new WareRow(row))];

    public string Name { get; } = row["ware"];

    /// <summary>By whoever speaks of it.</summary>
    public string Called { get; } = row.Has("called") ? row["called"] : throw row.Wrong("who speaks of it needs a word for it");

    public string Piece { get; } = row["piece"];
    public Icon Icon { get; } = row.Kind<Icon>("icon");
    public int Room { get; } = row.Number("room");
    public int Lean { get; } = row.Number("lean");
    public WareForm Form { get; } = row.Has("form") ? row.Kind<WareForm>("form") : WareForm.Goods;

    /// <summary>In which colours horses wear it, one for each place that sells it.</summary>
    public string[] Worn { get; } = row.List("worn");

    public static WareRow? Find(string name) => Array.Find(All, ware => ware.Name == name);

    /// <summary>By a name that stands in a table. A wrong one is an error in that line.</summary>
    public static WareRow Named(string name, TableLine where) => Find(name) ?? throw where.Wrong($"there is no ware \"{name}\"");
}
