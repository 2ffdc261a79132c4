/*
 * Ties a chain element to its settings and to four optional callbacks. The SetOn methods return
 * the segment, so that they can be called in a row, and the internal methods run the matching
 * callback or do nothing if it is null.
 */
namespace Kestrum.Features.UIChain;

/// <summary>What the chain knows of one element, and what it calls when the element may be seen or may not.</summary>
public sealed class ChainSegment(IUIChainElement element, ChainSegmentSettings settings)
{
    private Action? _onAdded, _onRemoved, _onEnable, _onDisable;

    public IUIChainElement ChainElement => element;

    public ChainSegmentSettings Settings { get; private set; } = settings;

    /// <summary>
    /// Only swaps the stored value; no callback runs.
    /// </summary>
    public void ChangeChainSegmentSettings(ChainSegmentSettings settings) => Settings = settings;

    public ChainSegment SetOnAdded(Action? action) => Set(ref _onAdded, action);

    public ChainSegment SetOnRemoved(Action? action) => Set(ref _onRemoved, action);

    public ChainSegment SetOnEnable(Action? action) => Set(ref _onEnable, action);

    public ChainSegment SetOnDisable(Action? action) => Set(ref _onDisable, action);

    internal void Added() => _onAdded?.Invoke();

    internal void Removed() => _onRemoved?.Invoke();

    internal void Enable() => _onEnable?.Invoke();

    internal void Disable() => _onDisable?.Invoke();

    /// <summary>
    /// Replaces the former callback instead of adding to it, and null clears it.
    /// </summary>
    private ChainSegment Set(ref Action? field, Action? action)
    {
        field = action;
        return this;
    }
}
