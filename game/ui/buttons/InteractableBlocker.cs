namespace GameModules.UIButton.Core;

/// <summary>Any number of sources may block a control; it answers again when the last one lets go.</summary>
internal sealed class InteractableBlocker
{
    private readonly HashSet<object> _blocks = [];

    public event Action<bool>? OnChanged;

    public bool IsInteractable => _blocks.Count == 0;

    public int Count => _blocks.Count;

    public bool Add(object source)
    {
        ArgumentNullException.ThrowIfNull(source);
        return _blocks.Add(source) && Tell();
    }

    public bool Remove(object source)
    {
        ArgumentNullException.ThrowIfNull(source);
        return _blocks.Remove(source) && Tell();
    }

    public void Clear()
    {
        if (_blocks.Count == 0) return;
        _blocks.Clear();
        Tell();
    }

    private bool Tell()
    {
        OnChanged?.Invoke(IsInteractable);
        return true;
    }
}
