namespace Kestrum.Modules.Saves;

/// <summary>A list is written like any class, with the three fields that the runtime gives it, and its spare places too.</summary>
internal sealed class ListShape<TItem> : RecordShape<List<TItem>>
{
    public override object Read(RecordReader from, StoredObject stored)
    {
        var items = from.Items(stored["_items"]);
        var list = new List<TItem>(items.Count);
        for (var i = 0; i < (int)stored["_size"]!; i++) list.Add(from.Make<TItem>(items[i]));
        return list;
    }
}
