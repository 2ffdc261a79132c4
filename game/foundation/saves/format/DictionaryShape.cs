/*
 * Stores a dictionary as its version, comparer, capacity and pairs, and rebuilds it by adding the
 * pairs to a new one. Write puts the pairs behind a reference, as an array of their own. Read
 * counts the capacity against the reader's limit before it sets memory aside.
 */
using System.Formats.Nrbf;
using System.Runtime.CompilerServices;

namespace Kestrum.Modules.Saves;

/// <summary>A dictionary gives and takes four values of its own. The pairs are missing while it has never held anything.</summary>
internal sealed class DictionaryShape<TKey, TValue> : RecordShape<SerializableDictionary<TKey, TValue>> where TKey : notnull
{
    /// <summary>
    /// The writer tells two layouts of one class apart by their number of members, here 4 and 3.
    /// </summary>
    private readonly RecordDefinition _used, _neverUsed;

    public DictionaryShape()
    {
        RecordShape number = RecordShape<int>.It, comparer = RecordShape<EqualityComparer<TKey>>.It, pairs = RecordShape<KeyValuePair<TKey, TValue>[]>.It;
        _used = new(this, ["Version", "Comparer", "HashSize", "KeyValuePairs"], [number, comparer, number, pairs]);
        _neverUsed = new(this, ["Version", "Comparer", "HashSize"], [number, comparer, number]);
    }

    public override void Write(RecordWriter to, SerializableDictionary<TKey, TValue> value, int id)
    {
        var hashSize = value.Capacity;
        to.WriteStart(hashSize > 0 ? _used : _neverUsed, id);
        to.Write(VersionOf(value));
        to.Object(EqualityComparer<TKey>.Default);
        to.Write(hashSize);
        if (hashSize == 0) return;

        // Count, not capacity, sets the length. A cleared dictionary still has capacity, so it
        // writes an array of 0 pairs.
        var pairs = new KeyValuePair<TKey, TValue>[value.Count];
        ((ICollection<KeyValuePair<TKey, TValue>>)value).CopyTo(pairs, 0);
        to.Object(pairs);
    }

    /// <summary>Missing pairs, missing keys and repeated ones make the file unreadable.</summary>
    public override object Read(RecordReader from, ClassRecord stored)
    {
        var hashSize = from.Claim(stored.GetInt32("HashSize"));
        var dictionary = new SerializableDictionary<TKey, TValue>(hashSize);
        if (hashSize > 0)
            foreach (var (key, value) in from.Items<KeyValuePair<TKey, TValue>>(stored, "KeyValuePairs")) dictionary.Add(key, value);
        // Comes last, because each Add raises the version.
        VersionOf(dictionary) = stored.GetInt32("Version");
        return dictionary;
    }

    /// <summary>
    /// Gives a reference to the private field, so the version can be both read and set.
    /// </summary>
    [UnsafeAccessor(UnsafeAccessorKind.Field, Name = "_version")]
    private static extern ref int VersionOf(Dictionary<TKey, TValue> dictionary);
}
