namespace KestrumTemplates.RvPlacements;

/// <summary>Parts that only some windows have.</summary>
public interface IPopupExtension
{
    void Initialize(Container container);

    /// <summary>Back to how it looks before anything was taken.</summary>
    void Reset();
}

/// <summary>The timer of a window that adds time to one, and what is seen around it.</summary>
public sealed class TimerExtensionHolder : Component, IPopupExtension
{
    public required TimerFillUI TimerFill { get; init; }
    public TimerUI? TimerUI { get; init; }
    public SceneObject? Outline { get; init; }
    public SceneObject? Discount { get; init; }

    public void Initialize(Container container) { }

    public void Reset()
    {
        Outline?.Active = false;
        Discount?.Active = true;
        TimerFill.IsActive = true;
        TimerFill.SetFill(0);
    }
}
