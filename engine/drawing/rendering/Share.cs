/*
 * Picks from the batches of a whole picture what shows in one part of it, and gathers that into
 * instances and batches of its own. Take tests each instance against the frustum, copies those
 * that pass into Instances, and has Add append or extend a batch. The batches point into this
 * Instances, not into the list they came from.
 */
namespace Engine;

/// <summary>What of a list is seen in a part of the picture.</summary>
internal sealed class Share
{
    private readonly List<(int From, int To)> _seen = []; // of one thing's triangles

    public List<Batch> Batches { get; } = [];

    public InstanceTable Instances { get; } = new();

    public void Take(List<Batch> batches, DrawList list, in Frustum part)
    {
        Batches.Clear();
        Instances.Clear();
        foreach (var batch in batches)
        {
            if (Batches.Count == 0 || Batches[^1].Model != batch.Model) Instances.Begin(batch.Model, Instances.Count);
            var extent = new Extent(batch.Model.Mesh, batch.Kind);
            var limbs = batch.Kind == ViewKind.Still ? null : batch.Model.Mesh.Limbs;
            // Only a mesh that neither bends, changes shape nor fades is cut down to its seen
            // triangles; others are drawn with their full shape.
            var keepsShape = limbs == null && batch.Model.Mesh.Shapes.Length == 0 && !batch.Fades;
            foreach (ref readonly var one in list.Instances.All.Slice(batch.First, batch.Count))
            {
                var size = one.Size;
                if (!extent.IsSeen(part, one, size) || limbs?.AreSeen(part, one, size, list.BonesOf(one)) == false) continue;
                Instances.Room() = one;
                if (keepsShape) AddSeen(batch, part, one);
                else Add(batch, batch.Shape);
            }
        }
    }

    private void AddSeen(in Batch batch, in Frustum part, in Instance one)
    {
        batch.Shape.Patches.Find(_seen, part, one);
        foreach (var (from, to) in _seen) Add(batch, batch.Shape.Cut(from, to));
    }

    /// <summary>The last instance; with those before it, if they show the same.</summary>
    private void Add(in Batch batch, in Facets shape)
    {
        // Joins only neighbours that agree in all but First and Count: after First 4, Count 2, an
        // equal one at 6 makes Count 3. A second range of the same instance fails the test and
        // gets its own batch.
        var one = batch with { First = Instances.Count - 1, Count = 1, Shape = shape };
        if (Batches.Count > 0 && Batches[^1] is var last && last with { First = one.First, Count = 1 } == one && last.First + last.Count == one.First)
            Batches[^1] = last with { Count = last.Count + 1 };
        else Batches.Add(one);
    }
}
