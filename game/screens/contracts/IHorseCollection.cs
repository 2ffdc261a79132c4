namespace GameCore.UI;

/// <summary>Horses side by side, each in a cell of its own.</summary>
public interface IHorseCollection
{
    IHorseStableCellUI GetStableCellAt(int index);
}
