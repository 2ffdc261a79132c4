namespace Engine;

/// <summary>What of a list is seen in a part of the picture.</summary>
internal sealed class Share
{
    public List<Batch> Batches { get; } = [];

    public InstanceTable Instances { get; } = new();

    public void Take(List<Batch> batches, InstanceTable instances, in Frustum part)
    {
        Batches.Clear();
        Instances.Clear();
        foreach (var batch in batches)
        {
            var first = Instances.Count;
            var extent = new Extent(batch.Model.Mesh, batch.Kind);
            foreach (ref readonly var one in instances.All.Slice(batch.First, batch.Count))
                if (extent.IsSeen(part, one, one.Size)) Instances.Room() = one;
            if (Instances.Count == first) continue;
            Instances.Begin(batch.Model, first);
            Batches.Add(batch with { First = first, Count = Instances.Count - first });
        }
    }
}
