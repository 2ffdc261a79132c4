/*
 * Lets a panel grow from FromScale, zero unless set, over AppearDuration along AppearCurve, and
 * returns the tween to the caller.
 */
namespace UI.UIElements.Layouts;

/// <summary>How a panel appears between others.</summary>
public sealed class DynamicLayoutAnimations
{
    public float AppearDuration { get; init; } = 0.3f;
    public Vector3 FromScale { get; init; }
    public Curve AppearCurve { get; init; } = Curve.Line();

    public Tween ShowElement(ResourcePanelUI panel) => panel.GrowFrom(FromScale, AppearDuration).With(AppearCurve);
}
