namespace Pooling;

/// <summary>Told when a pool hands its object out or takes it back. Only the first one on the object itself is called.</summary>
public interface IPoolable
{
    /// <summary>Before the copy is brought to its place.</summary>
    void OnSpawn();

    void OnDespawn();
}
