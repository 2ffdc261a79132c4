/*
 * Writes an array as a head chosen by the kind of its elements, followed by the elements in order,
 * with each run of null gathered into one count.
 */
namespace Kestrum.Modules.Saves;

internal sealed class ArrayShape<TItem> : RecordShape<TItem[]>
{
    private Action<RecordWriter, TItem>? _write;

    public override void Write(RecordWriter to, TItem[] items, int id)
    {
        var item = RecordShape<TItem>.It;
        if (Kind is MemberKind.GameClass or MemberKind.CoreClass)
        {
            // The library goes ahead of the array part, since WriteDetail looks up its id.
            to.WriteLibrary(item);
            to.Write(RecordPart.Array, id);
            to.Write((byte)0); // one dimension
            to.Write(1);
            to.Write(items.Length);
            to.Write((byte)item.Kind);
            to.WriteDetail(item);
        }
        else
        {
            to.Write(Kind == MemberKind.TextArray ? RecordPart.TextArray : RecordPart.PrimitiveArray, id);
            to.Write(items.Length);
            if (Kind == MemberKind.PrimitiveArray) to.WriteDetail(item);
        }

        _write ??= RecordWriter.MethodFor(typeof(TItem)).CreateDelegate<Action<RecordWriter, TItem>>();
        var nothings = 0;
        foreach (var value in items)
        {
            // The items a, null, null, b give a, one count of 2, then b.
            if (value == null)
            {
                nothings++;
                continue;
            }
            to.WriteNothings(ref nothings);
            _write(to, value);
        }
        // Nulls at the end have no value after them to flush them.
        to.WriteNothings(ref nothings);
    }
}
