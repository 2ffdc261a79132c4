/*
 * Binds the selection screen, copied from a template under the given scene object, to its
 * interface.
 */
namespace GameCore.Gameplay.Breeding;

public sealed class HorseSelectionUIInstaller(Template template, SceneObject under) : IInstaller
{
    public void Install(Container container) => container.BindCopy<HorseSelectionUI>(template, under).As<IHorseSelectionUI>();
}
