using Content.Tables;

namespace Content.Places;

/// <summary>
/// Something that can be carried: its kind, how a piece of it is made, how many lie on a shelf,
/// and by how many degrees they lean back there to show their faces.
/// </summary>
public sealed record Ware(ItemData Kind, Template Template, int Room = 10, float Lean = 0)
{
    /// <summary>By whoever speaks of it.</summary>
    public string Called => WareRow.Find(Kind.UniqueID)?.Called ?? Kind.UniqueID;
}
