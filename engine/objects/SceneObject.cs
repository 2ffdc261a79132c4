using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// A thing in the world: a name, a place, components and children. Built asleep; it enters the world with a container,
/// which injects the whole tree and wakes it.
/// </summary>
public sealed partial class SceneObject(string name)
{
    private readonly List<Component> _components = [];
    private readonly List<SceneObject> _children = [];
    private World? _world;
    private Container? _container; // the one it entered with, or its own
    private bool _ownsContainer, _hasEntered, _hostsRoutines;

    public string Name { get; set; } = name;

    public SceneObject? Parent { get; private set; }

    public IReadOnlyList<SceneObject> Children => _children;

    public ReadOnlySpan<Component> Components => CollectionsMarshal.AsSpan(_components);

    public World World => _world ?? throw new InvalidOperationException($"{Path} is not in a world yet.");

    /// <summary>Where its parts come from: its own container, or that of the nearest object above.</summary>
    public Container Container => _container ?? throw new InvalidOperationException($"{Path} has not entered the world yet.");

    /// <summary>Its own switch.</summary>
    public bool Active
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Refresh();
        }
    } = true;

    /// <summary>Whether it and everything above it is switched on.</summary>
    public bool IsActive { get; private set; }

    /// <summary>Lies in a pool until it is needed again. Searches for all of a kind pass it by.</summary>
    public bool IsStored { get; set; }

    /// <summary>Follows a bone of the figure on its parent.</summary>
    internal bool IsBone { get; init; }

    internal bool IsDestroyed { get; private set; }

    public string Path => Parent == null ? Name : $"{Parent.Path}/{Name}";

    public override string ToString() => Path;

    /// <summary>Its place among its siblings, in which they are searched, stepped and drawn.</summary>
    public int SiblingIndex
    {
        get => Parent?._children.IndexOf(this) ?? 0;
        set
        {
            if (Parent == null || SiblingIndex == value) return;
            Parent._children.Remove(this);
            Parent._children.Insert(Math.Clamp(value, 0, Parent._children.Count), this);
            Parent.TellOfChildren();
        }
    }

    public T Add<T>(T component) where T : Component
    {
        component.Object = this;
        _components.Add(component);
        _world?.Census.Welcome(component);
        if (!_hasEntered) return component;
        _container!.Inject(component);
        component.SwitchOn();
        return component;
    }

    /// <summary>A child keeps its place as seen from here. It enters the world at once if this object has.</summary>
    public SceneObject Add(SceneObject child)
    {
        child.SetParent(this, keepPlace: false);
        return child;
    }

    public SceneObject AddChild(string name) => Add(new SceneObject(name));

    /// <summary>Where it stands and how it is turned are seen from here.</summary>
    public SceneObject AddChild(string name, Vector3 at, Quaternion? turn = null) =>
        Add(new SceneObject(name) { LocalPosition = at, LocalRotation = turn ?? Quaternion.Identity });

    /// <summary>So many children can come later without new memory.</summary>
    public void MakeRoomFor(int children) => _children.EnsureCapacity(children);

    /// <summary>Hangs the object elsewhere. With <paramref name="keepPlace"/> it stays where it is in the world.</summary>
    public void SetParent(SceneObject? parent, bool keepPlace = true)
    {
        Hang(parent, keepPlace);
        if (parent is { _hasEntered: true } && !_hasEntered) Enter(parent._container!);
        else Refresh();
    }

    /// <summary>Injects the whole tree, then wakes it. Happens once in an object's life.</summary>
    public void Enter(Container container)
    {
        List<Container> own = [];
        Join(container, own);
        foreach (var one in own) one.Start(); // an actor's machine runs before the actor wakes
        Refresh();
    }

    /// <summary>Takes effect at the end of the frame, so that a button may remove the screen on which it stands.</summary>
    public void Destroy() => World.Bury(this);

    internal void HostRoutine() => _hostsRoutines = true;

    internal void BeRoot(World world) => _world = world;

    /// <summary>Hangs a sleeping copy below an object, without entering.</summary>
    internal void HangAsleep(SceneObject? parent) => Hang(parent, keepPlace: false);

    /// <summary>The end of the object and of everything below it, at once.</summary>
    internal void End()
    {
        if (IsDestroyed) return;
        if (IsActive) SwitchOff();
        EndTree();
        Parent?._children.Remove(this);
        Parent?.TellOfChildren();
        Parent = null;
    }

    private void EndTree()
    {
        for (var i = 0; i < _components.Count; i++) _components[i].End();
        for (var i = 0; i < _children.Count; i++) _children[i].EndTree();
        IsDestroyed = true;
        if (!_ownsContainer) return;
        try { _container!.Dispose(); }
        catch (Exception error) { World.Log.Error(Path, error); }
    }

    private void Hang(SceneObject? parent, bool keepPlace)
    {
        if (parent == Parent) return;
        for (var above = parent; above != null; above = above.Parent)
            if (above == this) throw new InvalidOperationException($"{Path} cannot hang below itself.");
        var position = Position;
        var rotation = Rotation;
        var scale = Scale;
        if (Parent == null) _world?.Census.Forget();
        Parent?._children.Remove(this);
        Parent?.TellOfChildren();
        Parent = parent;
        parent?._children.Add(this);
        parent?.TellOfChildren();
        Moved();
        if (keepPlace)
        {
            Position = position;
            Rotation = rotation;
            Scale = scale;
        }
    }

    private void TellOfChildren()
    {
        _world?.Interface.Reorder();
        foreach (var component in _components) component.OnChildrenChanged();
    }

    private void Join(Container container, List<Container> own)
    {
        if (_hasEntered) return; // a copy that a binding made comes in before its scene does
        _hasEntered = true;
        _world = Parent?._world ?? _world ?? container.Get<World>();
        foreach (var component in _components) _world.Census.Welcome(component);
        _container = container;
        foreach (var component in _components)
        {
            if (component is not IInstaller installer) continue;
            if (!_ownsContainer)
            {
                _ownsContainer = true;
                _container = container.Child(this);
            }
            installer.Install(_container);
        }
        for (var i = 0; i < _components.Count; i++) _container.Inject(_components[i]);
        for (var i = 0; i < _children.Count; i++) _children[i].Join(_container, own); // by number: injection may add a child
        if (_ownsContainer) own.Add(_container);
    }

    /// <summary>Brings the effective state in line with the switches, and runs the hooks.</summary>
    private void Refresh()
    {
        var active = _hasEntered && !IsDestroyed && Active && (Parent?.IsActive ?? this == _world?.Root);
        if (active == IsActive) return;
        if (!active)
        {
            SwitchOff();
            return;
        }
        Mark(true);
        CreateAll();
        EnableAll();
    }

    private void SwitchOff()
    {
        Mark(false);
        DisableAll();
    }

    private void Mark(bool active)
    {
        IsActive = active;
        if (!active && _hostsRoutines)
        {
            _hostsRoutines = false;
            World.Routines.StopAll(this);
        }
        for (var i = 0; i < _children.Count; i++)
            if (_children[i] is { Active: true, _hasEntered: true } child) child.Mark(active);
    }

    private void CreateAll()
    {
        for (var i = 0; i < _components.Count && IsActive; i++) _components[i].Create();
        for (var i = 0; i < _children.Count && IsActive; i++)
            if (_children[i].IsActive) _children[i].CreateAll();
    }

    private void EnableAll()
    {
        for (var i = 0; i < _components.Count && IsActive; i++) _components[i].SwitchOn();
        for (var i = 0; i < _children.Count && IsActive; i++)
            if (_children[i].IsActive) _children[i].EnableAll();
    }

    private void DisableAll()
    {
        for (var i = 0; i < _components.Count && !IsActive; i++) _components[i].SwitchOff();
        for (var i = 0; i < _children.Count && !IsActive; i++)
            if (!_children[i].IsActive) _children[i].DisableAll();
    }
}
