/// <summary>A dictionary inside a stored record or in authored data.</summary>
public class SerializableDictionary<TKey, TValue> : Dictionary<TKey, TValue> where TKey : notnull
{
    public SerializableDictionary() { }

    public SerializableDictionary(int capacity) : base(capacity) { }

    public SerializableDictionary(IDictionary<TKey, TValue> pairs)
    {
        foreach (var (key, value) in pairs) Add(key, value);
    }
}
