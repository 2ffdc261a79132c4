using static Engine.Tree;

namespace Kestrum.DeveloperUtilities;

/// <summary>A button at the right edge of the window, and the panel that it opens. Both are unseen until access is granted.</summary>
internal abstract class BaseDeveloperTool : Component
{
    private const int Order = 1001;
    private const float ButtonWidth = 230, Gap = 10, Margin = 20;

    private readonly Canvas _canvas = new() { Order = Order, Enabled = false };

    public bool IsOpened { get; protected set; }

    /// <summary>The panel, if the tool has one.</summary>
    protected SceneObject? Content { get; init; }

    public virtual void Show() => _canvas.Enabled = true;

    public virtual void Hide() => _canvas.Enabled = false;

    public virtual void TogglePanel()
    {
        IsOpened = !IsOpened;
        Content?.Active = IsOpened;
    }

    /// <param name="place">Of its button, counted from the top.</param>
    protected static Template TemplateOf(string name, string title, int place, Func<BaseDeveloperTool> make) => new(name, one =>
    {
        var tool = make();
        var toggle = PlainLook.Button($"{name}Toggle", title, tool.TogglePanel).Size(ButtonWidth, PlainLook.RowHeight);
        one.With(new Rectangle(), tool._canvas, tool).Add(toggle.At(1, 0.4f, -Margin, place * (PlainLook.RowHeight + Gap)));
        if (tool.Content is { } panel) one.Add(panel.Named($"{name}Panel").Pad(18).On(PlainLook.Panel).With(new Shield()).Off());
    });

    protected abstract void InitInternal();

    protected sealed override void OnStarted() => InitInternal();
}
