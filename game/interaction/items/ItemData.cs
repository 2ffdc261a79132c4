namespace GameModules.InteractableSystem.Stacking;

/// <summary>A kind of item. Kinds are the same when their ids are.</summary>
public sealed class ItemData
{
    public required string UniqueID { get; init; }

    /// <summary>Shown over whoever asks for it.</summary>
    public Sprite? Icon { get; init; }

    /// <summary>How the kind looks where it is only shown, not carried.</summary>
    public Template? AvatarSource { get; init; }

    /// <summary>Parts of such an item that can be shown one by one.</summary>
    public IReadOnlyList<string> Bones { get; init; } = [];

    public override string ToString() => UniqueID;
}
