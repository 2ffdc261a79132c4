namespace Engine;

/// <summary>Records that changed together: their new bytes, or null for those that are gone.</summary>
internal sealed class RecordGroup
{
    public Dictionary<string, byte[]?> Records { get; private init; } = [];

    /// <summary>Everything that was stored before is gone.</summary>
    public bool ClearsAll { get; private set; }

    /// <summary>What was stored before is copied first.</summary>
    public bool KeepsFormer { get; set; }

    public bool IsEmpty => Records.Count == 0 && !ClearsAll;

    public void Clear()
    {
        Records.Clear();
        ClearsAll = true;
    }

    /// <summary>Makes it a group in which nothing has happened.</summary>
    public void Reset()
    {
        Records.Clear();
        ClearsAll = KeepsFormer = false;
    }

    /// <summary>Takes over what happened after it.</summary>
    public void Append(RecordGroup later)
    {
        if (later.ClearsAll) Clear();
        KeepsFormer |= later.KeepsFormer;
        foreach (var (key, bytes) in later.Records) Records[key] = bytes;
    }
}
