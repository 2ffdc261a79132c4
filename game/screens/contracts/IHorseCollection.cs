namespace GameCore.UI;

/// <summary>Horses side by side, each in a cell of its own.</summary>
public interface IHorseCollection
{
    int Count { get; }

    /// <summary>All cells side by side.</summary>
    SceneObject Content { get; }

    IHorseStableCellUI GetStableCellAt(int index);
}
