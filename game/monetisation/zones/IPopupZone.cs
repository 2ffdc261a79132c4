namespace KestrumTemplates.RvPlacements;

/// <summary>A region of an offer window.</summary>
public interface IPopupZone
{
    PopupZoneSlot Slot { get; }

    /// <summary>Takes its part of the colours of the whole window.</summary>
    void ApplyStyle(PopupStyleDefinition style);
}

public interface ITextZone
{
    void SetText(string text);
}

/// <summary>A zone that one window may have in a way of its own.</summary>
public interface IConfigurableZone
{
    void ApplyOverride(ZoneOverrideConfig config);
}

/// <summary>What a content zone holds.</summary>
public interface IPopupContentView
{
    void Initialize(ZoneOverrideConfig config);

    void Clear();
}
