/*
 * Lets components be hidden by the QA console. The base registers with the console on start and
 * unregisters when destroyed, and each subclass decides what a toggle switches: a canvas, a whole
 * object or a graphic's opacity. Without a console nothing is registered, and the content stays as
 * it is.
 */
namespace Kestrum.DeveloperUtilities;

public interface IQAHideableContent
{
    void ToggleContent();
}

/// <summary>Marks something that "Hide UI" takes away.</summary>
public abstract class QAHideContentBase : Component, IQAHideableContent
{
    private QAConsole? _console;

    public abstract void ToggleContent();

    protected override void OnStarted() => _console?.RegisterContent(this);

    protected override void OnDestroyed() => _console?.UnregisterContent(this);

    /// <summary>
    /// Has to run before OnStarted, which registers with the console only if it is there.
    /// </summary>
    [Inject]
    private void Construct(QAConsole? console = null) => _console = console;
}

/// <summary>For a whole screen, which goes on working unseen.</summary>
public sealed class QAHideCanvasContent : QAHideContentBase
{
    public override void ToggleContent() => Object.Get<Canvas>().Enabled ^= true;
}

internal sealed class QAHideObjectContent : QAHideContentBase
{
    /// <summary>
    /// The console keeps this component in its own list, and so can switch the object on again
    /// while it is inactive.
    /// </summary>
    public override void ToggleContent() => Object.Active = !Object.Active;
}

internal sealed class QAHideGraphicElementContent : QAHideContentBase
{
    private float _defaultAlpha;

    private Graphic Graphic => Object.Get<Graphic>();

    /// <summary>
    /// An opacity of 0.6 at creation goes to 0 and back to 0.6.
    /// </summary>
    public override void ToggleContent() => Graphic.Opacity = Graphic.Opacity > 0 ? 0 : _defaultAlpha;

    protected override void OnCreated() => _defaultAlpha = Graphic.Opacity;
}
