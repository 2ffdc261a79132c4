/*
 * Sets the arrow above a target and keeps it bobbing in an endless tween. For a dynamic target the
 * Follow routine asks the condition and the getter in each frame, and goes through RenderPointer
 * only when the target or its clearance has changed.
 */
namespace GameModules.Services.PointerRendererService;

internal sealed class PointerRenderer(SceneObject pointer, PointerRendererSettings settings) : IPointerRenderer
{
    private Routine _routine;
    private Tween _bob;
    private float _clearance;

    public void Initialize() => pointer.Active = false;

    public void RenderPointer(SceneObject target)
    {
        // The old tween must end before the arrow is placed, or both would move it.
        _bob.Stop();
        _clearance = ClearanceOf(target);
        var above = settings.Offset + Vector3.UnitY * _clearance;
        pointer.Position = target.Position + above;
        pointer.Find<PointerAim>()?.Set(target, above);
        pointer.Active = true;
        _bob = pointer.MoveTo(pointer.Position + settings.MoveStrength, settings.MoveDuration).With(settings.MoveEase).Loop(Tween.Endless);
    }

    public void RenderPointerDynamic(Func<SceneObject?> target, Func<bool> condition) =>
        pointer.World.Routines.Replace(ref _routine, Follow(target, condition));

    public void StopRender()
    {
        _routine.Stop();
        Hide();
    }

    public void Dispose()
    {
        _routine.Stop();
        _bob.Stop();
    }

    private static float ClearanceOf(SceneObject target) => target.Find<PointerClearance>()?.Height ?? 0;

    private void Hide()
    {
        _bob.Stop();
        pointer.Active = false;
    }

    private IEnumerator<Wait> Follow(Func<SceneObject?> getTarget, Func<bool> condition)
    {
        for (SceneObject? last = null; ;)
        {
            if (!condition())
            {
                Hide();
                // Hide has switched the arrow off, so even the same target must count as new
                // afterwards, or it would stay hidden.
                last = null;
                yield return Wait.Until(condition);
            }
            var target = getTarget();
            if (!target.IsAlive())
            {
                Hide();
                yield break;
            }
            // Placing it in each frame would start the bob anew every time, and the arrow would
            // hardly move.
            if (target != last || ClearanceOf(target) != _clearance) RenderPointer(last = target);
            yield return Wait.Frame;
        }
    }
}
