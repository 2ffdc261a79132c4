namespace Engine;

/// <summary>Records that changed together: their new bytes, or null for those that are gone.</summary>
internal sealed class RecordGroup
{
    public Dictionary<string, byte[]?> Records { get; private init; } = [];

    /// <summary>Everything that was stored before is gone.</summary>
    public bool ClearsAll { get; private set; }

    /// <summary>What was stored before is copied first.</summary>
    public bool KeepsFormer { get; set; }

    /// <summary>It holds everything, for a folder in which nothing is left of it.</summary>
    public bool IsWhole { get; private init; }

    public bool IsEmpty => Records.Count == 0 && !ClearsAll;

    /// <param name="found">What was there at the beginning.</param>
    /// <param name="latest">What has changed since.</param>
    public static RecordGroup Whole(Dictionary<string, byte[]> found, Dictionary<string, byte[]?> latest)
    {
        var group = new RecordGroup { IsWhole = true, ClearsAll = true, KeepsFormer = true };
        foreach (var (key, bytes) in found) group.Records[key] = bytes;
        foreach (var (key, bytes) in latest) group.Records[key] = bytes;
        return group;
    }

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
