/*
 * Sorts the elements of the interface into layers by the priority of their group, and tells each
 * its place. _rootElements remembers elements with their life cycle and system callback, while
 * _layers holds those that are open, so an element closed by request leaves its layer but stays
 * remembered. Construct has to run before Initialize, which subscribes to the message that closes
 * temporary elements before a scene loads.
 */
namespace GameCore.UISystem;

/// <summary>
/// Everything of the interface hangs here, in one layer for each priority. What is visible is decided by the
/// <see cref="IUIChainService"/>.
/// </summary>
public sealed class UIRoot : Component
{
    private readonly List<UIRootElementData> _rootElements = [];
    private readonly List<UIRootLayer> _layers = [];
    private IMessagingClient _messages = null!;
    private UIElementGroupsService _groups = null!;

    /// <summary>From the lowest to the highest.</summary>
    public IReadOnlyList<UIRootLayer> Layers => _layers;

    public void Initialize() => _messages.Subscribe<BeforeSceneLoadMessage>(OnSceneGonnaLoad, SubscriptionType.Permanent);

    /// <summary>False for an element that is in its layer already.</summary>
    public bool TryAddRootElement(ShowRootElementRequest request)
    {
        var element = request.RootElement;
        if (ContainsElement(element)) return false;
        // An element that was closed by request still has its entry, so opening it again must not
        // add a second.
        if (!_rootElements.Exists(data => data.RootElement == element))
            _rootElements.Add(new(element, element.LiveCycle, request.OnSystemRemoveFromRoot));
        var layer = GetLayer(element.SortingGroupName) ?? CreateLayer(element.SortingGroupName, element.SiblingIndex);
        layer.Elements.Add(element);
        element.SetLayer(layer);
        SortLayers();
        // Called last, when the element already has its layer and its index.
        request.OnAddedToLayer?.Invoke();
        return true;
    }

    public bool TryCloseRootElement(HideRootElementRequest request)
    {
        CloseRootElement(request.RootElement, request.OnRemovedFromRoot);
        return true;
    }

    /// <summary>Closes everything that a new game makes anew. What lasts, such as a loading screen, stays.</summary>
    public void ClearAllUI()
    {
        // Walks over a copy, since a callback may open or close elements and so change the list.
        foreach (var data in _rootElements.ToArray())
            if (data.LifeCycleType == RootElementLifeCycleType.Temporary) CloseRootElement(data.RootElement, data.OnSystemCloseUI);
        // Empty layers lose their objects first, because the next step drops the only list that
        // leads to them.
        foreach (var layer in _layers)
            if (layer.Elements.Count == 0) layer.ElementsParent.Destroy();
        _layers.RemoveAll(layer => layer.Elements.Count == 0);
    }

    [Inject]
    private void Construct(IMessagingClient messages, UIElementGroupsService groups)
    {
        _messages = messages;
        _groups = groups;
    }

    private void OnSceneGonnaLoad(BeforeSceneLoadMessage message)
    {
        var closing = _rootElements.FindAll(data => data.LifeCycleType == RootElementLifeCycleType.Temporary);
        // The entries go before the callbacks run, so an element that a callback opens again gets
        // a new entry, which this pass does not remove.
        _rootElements.RemoveAll(closing.Contains);
        foreach (var data in closing) CloseRootElement(data.RootElement, data.OnSystemCloseUI);
    }

    private UIRootLayer? GetLayer(string groupName)
    {
        // Layers are told apart by priority, not by name: two groups of priority 5 share one
        // layer, and unknown groups lie in the layer for 0.
        var priority = _groups.GetGroupPriority(groupName);
        return _layers.Find(layer => layer.SortingOrder == priority);
    }

    private bool ContainsElement(IUIRootElement element) => GetLayer(element.SortingGroupName)?.Elements.Contains(element) == true;

    private UIRootLayer CreateLayer(string groupName, int siblingIndex)
    {
        var priority = _groups.GetGroupPriority(groupName);
        var layer = new UIRootLayer(priority, siblingIndex, Object.AddChild($"__{groupName}__{priority}__"));
        _layers.Add(layer);
        return layer;
    }

    private void CloseRootElement(IUIRootElement element, Action? onRemoved)
    {
        // For an element that is in no layer nothing happens, and onRemoved is not called.
        if (!ContainsElement(element)) return;
        // Taken out before the callback, so that closing it again from there does nothing. The
        // layer cannot be null after the check above.
        GetLayer(element.SortingGroupName)!.Elements.Remove(element);
        onRemoved?.Invoke();
    }

    /// <summary>
    /// Has to run after each addition, because new layers and elements are put at the end of their
    /// lists.
    /// </summary>
    private void SortLayers()
    {
        SortStable(_layers, layer => layer.SortingOrder);
        for (var i = 0; i < _layers.Count; i++)
        {
            _layers[i].ElementsParent.SiblingIndex = i;
            SortStable(_layers[i].Elements, element => element.SiblingIndex);
            // Hands on places in the list, not the wished values: elements with SiblingIndex 5 and
            // 9 are given 0 and 1.
            for (var j = 0; j < _layers[i].Elements.Count; j++) _layers[i].Elements[j].SetSiblingIndex(j);
        }
    }

    /// <summary>
    /// List.Sort may swap items with equal keys, but OrderBy keeps their order, so of two screens
    /// with the same index the one added later stays on the later place.
    /// </summary>
    private static void SortStable<T>(List<T> list, Func<T, int> key)
    {
        // The array has to be made before Clear, since OrderBy reads the list only when it is
        // walked.
        T[] sorted = [.. list.OrderBy(key)];
        list.Clear();
        list.AddRange(sorted);
    }
}
