/*
 * Shows the shine model while the module is active and hides it otherwise.
 */
namespace GameModules.BreakableSystem;

internal sealed class BreakableItemShineModule : ComponentModule
{
    public required SceneObject ShineModel { get; init; }

    public override void Active() => ShineModel.Active = true;

    public override void Inactive() => ShineModel.Active = false;
}
