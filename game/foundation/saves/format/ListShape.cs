using System.Formats.Nrbf;

namespace Kestrum.Modules.Saves;

/// <summary>A list is written like any class, with the three fields that the runtime gives it, and its spare places too.</summary>
internal sealed class ListShape<TItem> : RecordShape<List<TItem>>
{
    public override object Read(RecordReader from, ClassRecord stored)
    {
        var items = from.Items<TItem>(stored, "_items");
        var list = new List<TItem>(items.Length);
        foreach (var item in items.AsSpan(0, stored.GetInt32("_size"))) list.Add(item); // one by one, since a list counts its changes
        return list;
    }
}
