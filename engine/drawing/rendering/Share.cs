namespace Engine;

/// <summary>What of a list is seen in a part of the picture.</summary>
internal sealed class Share
{
    public List<Batch> Batches { get; } = [];

    public InstanceTable Instances { get; } = new();

    public void Take(List<Batch> batches, DrawList list, in Frustum part)
    {
        Batches.Clear();
        Instances.Clear();
        foreach (var batch in batches)
        {
            var first = Instances.Count;
            var extent = new Extent(batch.Model.Mesh, batch.Kind);
            var limbs = batch.Kind == ViewKind.Still ? null : batch.Model.Mesh.Limbs;
            foreach (ref readonly var one in list.Instances.All.Slice(batch.First, batch.Count))
            {
                var size = one.Size;
                if (extent.IsSeen(part, one, size) && limbs?.AreSeen(part, one, size, list.BonesOf(one)) != false) Instances.Room() = one;
            }
            if (Instances.Count == first) continue;
            Instances.Begin(batch.Model, first);
            Batches.Add(batch with { First = first, Count = Instances.Count - first });
        }
    }
}
