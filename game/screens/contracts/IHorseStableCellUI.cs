/*
 * Exposes a cell's horse and selection for reading, and reports its clicks.
 */
namespace GameCore.UI;

/// <summary>One horse among others.</summary>
public interface IHorseStableCellUI
{
    SceneObject Object { get; }

    HorseSaveData BindingHorse { get; }

    bool IsSelected { get; }

    event Action<IHorseStableCellUI>? OnClicked;
}
