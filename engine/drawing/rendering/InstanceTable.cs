using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>What the card looks up of each thing, and where the instances of each mesh begin. It is filled anew each time, without new memory.</summary>
internal sealed class InstanceTable
{
    private Instance[] _instances = new Instance[1024];
    private int[] _firsts = new int[1024]; // for each mesh of the store, by its number
    private int _meshes;

    public int Count { get; private set; }

    public ref Instance Last => ref _instances[Count - 1];

    public ReadOnlySpan<Instance> All => _instances.AsSpan(0, Count);

    public ReadOnlySpan<int> Firsts => _firsts.AsSpan(0, _meshes);

    public void Clear() => Count = 0;

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public ref Instance Room()
    {
        if (Count == _instances.Length) Array.Resize(ref _instances, Count * 2);
        return ref _instances[Count++];
    }

    public void Swap(int a, int b) => (_instances[a], _instances[b]) = (_instances[b], _instances[a]);

    /// <summary>The instances of this mesh begin here.</summary>
    public void Begin(Model model, int first)
    {
        if (model.Number < 0) return;
        if (model.Number >= _firsts.Length) Array.Resize(ref _firsts, model.Number * 2);
        _meshes = Math.Max(_meshes, model.Number + 1);
        _firsts[model.Number] = first;
    }

    /// <summary>How many instances of its mesh lie before this batch, as far as the shader knows. Below zero it cannot find it by its mesh.</summary>
    public int NumberInMesh(in Batch batch) => batch.Model.Number < 0 ? -1 : batch.First - _firsts[batch.Model.Number];
}
