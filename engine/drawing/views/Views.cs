using System.Numerics;

namespace Engine;

/// <summary>Everything in a world that can be seen, sorted by what is drawn together. It works the same without a window.</summary>
public sealed class Views
{
    /// <summary>Metres from the feet of a person, or of a rider's horse, to what one has to see of them.</summary>
    public const float Breast = 0.8f;

    private readonly Dictionary<(Mesh, ViewKind), ViewGroup> _groups = [];
    private readonly List<Camera> _cameras = [];

    internal Views(World world) => world.Frame.On(Phase.Particles, () =>
    {
        for (var i = Emitters.Count - 1; i >= 0; i--) Emitters[i].Advance(world.Clock);
    });

    /// <summary>The camera that the player looks through: the one switched on last that is not meant for a picture.</summary>
    public Camera? Camera => _cameras.Count > 0 ? _cameras[^1] : null;

    /// <summary>Where the camera looks, in degrees: that way is "up" for whoever steers.</summary>
    public float Yaw => Camera?.Object.Yaw ?? 0;

    /// <summary>Along the ground to whoever looks on: what stands on that side of something is not hidden by it.</summary>
    public Vector3 Hither => -Angles.Along(Yaw);

    /// <summary>Which way somebody looks whose face one sees a little from the side.</summary>
    public float TowardsUs => Yaw + 150;

    public Light Light { get; set; } = new();

    /// <summary>What the machine is spared. Another level brings its own <see cref="Sharpness"/>.</summary>
    public Quality Quality
    {
        get;
        set
        {
            field = value;
            Sharpness = value.Sharpness;
        }
    } = Quality.Levels[^1];

    /// <summary>
    /// How finely the world is drawn: 1 gives each pixel of the window its own, 0.5 one to four. The interface stays as fine as ever.
    /// </summary>
    public float Sharpness { get; set; } = 1;

    /// <summary>Without it a plain colour lies behind everything.</summary>
    public bool HasSky { get; set; } = true;

    public bool HasShadows { get; set; } = true;

    public ViewEffects Effects { get; } = new();

    /// <summary>The land under everything, if there is one.</summary>
    public GroundView? Ground { get; internal set; }

    /// <summary>A screen hides all of the world, and until it lets it through again the window's picture of it stays as it was.</summary>
    public bool IsCovered { get; internal set; }

    /// <summary>Whether cameras really draw. Without a window they do not.</summary>
    public bool IsPainting => Painter != null;

    /// <summary>From now on cameras really draw. Whatever they took before is empty.</summary>
    public event Action? PaintingBegan;

    /// <summary>Gets pictures ready that materials will wear, so that nothing stutters when they are first seen.</summary>
    public void Prepare(IEnumerable<Picture> worn) => Painter?.Prepare(worn);

    /// <summary>Lets the cameras of this world take pictures in the same window as those of another one, without being shown there.</summary>
    public void PaintLike(Views other) => Painter = other.Painter;

    /// <summary>The tall thing that hides somebody from an eye, if any does.</summary>
    public SceneObject? FindCover(Vector3 eye, Vector3 breast) => Cover.Find(this, eye, breast)?.Object;

    /// <summary>Whether anything tall, be it a mast, comes before somebody's breast or brow, or what is so far to each side of that.</summary>
    public bool IsCrossed(Vector3 eye, Vector3 breast, float halfWidth) => Cover.Crosses(this, eye, breast, halfWidth);

    /// <summary>The house that stands before a spot on the ground, if any does. One that has faded hides nothing.</summary>
    public View? FindHouse(Vector3 eye, Vector3 spot) => Cover.FindHouse(this, eye, spot);

    public static bool IsBehind(View house, Vector3 eye, Vector3 spot) => Cover.Meets(house, eye, spot);

    internal List<ViewGroup> Groups { get; } = [];
    internal List<VirtualCamera> VirtualCameras { get; } = []; // the live one last
    internal List<ParticleEmitter> Emitters { get; } = [];
    internal List<GroundLine> Lines { get; } = [];
    internal List<GroundMark> Marks { get; } = [];
    internal List<InSight> InSight { get; } = [];

    /// <summary>That which things make.</summary>
    internal Room Room { get; } = new();

    internal IPainter? Painter
    {
        get;
        set
        {
            var isFirst = field == null && value != null;
            field = value;
            if (isFirst) PaintingBegan?.Invoke();
        }
    }

    internal void Add(Camera camera) => _cameras.Add(camera);

    internal void Remove(Camera camera) => _cameras.Remove(camera);

    /// <summary>Grows whenever something comes or goes that shades the ground around it.</summary>
    internal int GroundVersion { get; set; }

    internal void Add(View view)
    {
        if (view.Mesh == null || view.Group != null) return;
        Group(view.Mesh, view.Kind).Add(view);
        if (view.ShadesGround) GroundVersion++;
    }

    internal void Remove(View view)
    {
        if (view.Group == null) return;
        view.Group.Remove(view);
        if (view.ShadesGround) GroundVersion++;
    }

    internal ViewGroup Group(Mesh mesh, ViewKind kind)
    {
        if (_groups.TryGetValue((mesh, kind), out var group)) return group;
        Groups.Add(group = new(mesh, kind));
        return _groups[(mesh, kind)] = group;
    }
}
