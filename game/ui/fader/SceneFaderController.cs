/*
 * Keeps one loading screen for each configured scene and takes the chosen one through show and
 * hide. Construct must deliver the UI root and the factory before Initialize, which builds the
 * screens that the show methods look up. _fader is the screen chosen last, and Shown decides which
 * calls count: showing does nothing while it is true, hiding and progress do nothing while it is
 * false.
 */
namespace Kestrum.SceneFader;

/// <summary>Covers every change of scene. Whoever waits for the cover always gets it, even if it cannot come smoothly.</summary>
public sealed class SceneFaderController : Component, ISceneFader
{
    private readonly Dictionary<string, BaseSceneFaderAnimation> _faders = [];
    private UIRoot _uiRoot = null!;
    private FaderFactory _faderFactory = null!;
    private BaseSceneFaderAnimation? _fader;

    public required SceneFaderControllerConfiguration Configuration { get; init; }

    /// <summary>From the end of a show to the start of a hide.</summary>
    public bool Shown { get; private set; }

    public void Initialize()
    {
        foreach (var (scene, template) in Configuration.Faders)
        {
            var fader = _faderFactory.CreateFader(template, Object);
            fader.Initialize();
            // Hidden as soon as it joins its layer, so that it covers nothing before its first
            // show.
            _uiRoot.TryAddRootElement(new(fader) { OnAddedToLayer = fader.HideImmediately });
            // Add throws if a scene is listed twice.
            _faders.Add(scene, fader);
        }
    }

    public void Show(string scene) => Show(scene, null);

    public void Show(string scene, Action? onComplete)
    {
        if (Shown) return;
        var fader = _fader = Choose(scene);
        if (fader.IsDisplaying)
        {
            Finish(onComplete);
            return;
        }
        var show = fader.Show();
        show.OnComplete += _ => Finish(onComplete);
        show.OnCanceled += _ =>
        {
            // A canceled show is completed at once, unless the cover is already up or another
            // screen has been chosen since.
            if (Shown || _fader != fader) return;
            fader.ShowImmediately();
            Finish(onComplete);
        };
    }

    public void ShowImmediately(string scene)
    {
        if (Shown) return;
        _fader = Choose(scene);
        _fader.ShowImmediately();
        Shown = true;
    }

    public void Hide() => Hide(null);

    public void Hide(Action? onComplete)
    {
        if (!Shown || _fader is not { } fader) return;
        Shown = false;
        fader.Hide().OnComplete += _ => onComplete?.Invoke();
    }

    public void HideImmediately()
    {
        if (!Shown || _fader == null) return;
        Shown = false;
        _fader.HideImmediately();
    }

    public void UpdateProgress(float progress)
    {
        if (Shown) _fader?.UpdateProgress(progress);
    }

    [Inject]
    private void Construct(UIRoot uiRoot, FaderFactory faderFactory)
    {
        _uiRoot = uiRoot;
        _faderFactory = faderFactory;
    }

    /// <summary>
    /// A scene without a screen of its own gets that of the first entry, so the configuration needs
    /// at least one.
    /// </summary>
    private BaseSceneFaderAnimation Choose(string scene) => _faders.GetValueOrDefault(scene) ?? _faders[Configuration.Faders[0].Scene];

    private void Finish(Action? onComplete)
    {
        onComplete?.Invoke();
        Shown = true;
    }
}
