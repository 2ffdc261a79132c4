namespace GameCore.UI;

/// <summary>Horses side by side, each in a cell of its own.</summary>
public interface IHorseCollection
{
    int Count { get; }

    IHorseStableCellUI GetStableCellAt(int index);
}
