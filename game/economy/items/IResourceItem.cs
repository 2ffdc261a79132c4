namespace GameModules.GameResources;

/// <summary>A coin, a plank or a gem in the world. It only shows an amount: whose it is stands in the records.</summary>
public interface IResourceItem : IInteractable, IPoolable
{
    SceneObject Transform { get; }

    CurrencyType CurrencyType { get; }

    PlaceValueNumberInt Value { get; set; }

    /// <summary>Comes twice: with the collector's kind when it is picked up, with none when it arrives. Credit on the first and let go.</summary>
    event ItemHolderEventHandler? OnCollected;

    /// <summary>Its flight is over and its owner may give it back.</summary>
    event ItemHolderEventHandler? OnDespawned;

    /// <summary>Jumps up and flies into the target, wherever that has gone meanwhile.</summary>
    void MoveTo(SceneObject target, Action? onComplete);
}
