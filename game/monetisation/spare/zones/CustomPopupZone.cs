namespace KestrumTemplates.RvPlacements;

/// <summary>An empty zone, which holds whatever the window's config puts there.</summary>
public sealed class CustomPopupZone(PopupZoneSlot slot) : PopupZoneBase, IConfigurableZone
{
    private SceneObject? _content;

    /// <summary>Its own object, unless another is given.</summary>
    public SceneObject? ContentRoot { get; init; }

    /// <summary>For an override that brings no content of its own.</summary>
    public Template? ContentPrefab { get; init; }

    public override PopupZoneSlot Slot => slot;

    public void ApplyOverride(ZoneOverrideConfig config)
    {
        ClearCurrentView();
        if (((config as CustomZoneOverrideConfig)?.ContentPrefab ?? ContentPrefab) is not { } template)
        {
            Warn($"ContentPrefab = null для конфігу '{config.GetType().Name}'. Пропускаємо.");
            return;
        }
        _content = template.Copy(Object.Container, ContentRoot ?? Object);
        if (_content.Find<IPopupContentView>() is { } view) view.Initialize(config);
        else Warn("Spawned prefab не містить IPopupContentView. Пропускаємо Initialize.");
    }

    private void ClearCurrentView()
    {
        _content?.Find<IPopupContentView>()?.Clear();
        _content?.Destroy();
        _content = null;
    }
}
