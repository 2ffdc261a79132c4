using Content.Horses;
using Content.Scenes;

namespace Content.Films;

/// <summary>The two pictures of the small country: how they are framed, and who stands in them.</summary>
internal static class ValleyShots
{
    private static readonly Light Morning = new()
    {
        Sun = Vector3.Normalize(new(0.75f, 0.5f, -0.55f)),
        SunColor = new(1.08f, 0.80f, 0.50f),
        SkyColor = new(0.42f, 0.44f, 0.54f),
        HazeColor = new(0.98f, 0.86f, 0.68f),
        Haze = 0.3f,
    };

    /// <summary>A mare and her foal in the paddock, with room for the title above them.</summary>
    public static readonly Shot Title = new("Title", 1920, 1080, From: new(33.5f, 1.35f, -5.2f), At: new(30.7f, 1.85f, 4), Angle: 36, Morning)
    {
        Horses =
        [
            new(static styles => styles.Mary, new(29.3f, 0, 1.4f), 128),
            new(static styles => styles.Penny, new(31.2f, 0, 0.9f), 220, GrownStage.Growing_1),
        ],
        Rider = new(33.3f, 0, 1.3f),
        Foreground = 7.2f,
    };

    public static readonly Shot Map = new("Map", 2600, 1540, From: new(0, 88, -84), At: new(0, 0, 0.5f), Angle: 35, new() { Haze = 0.04f })
    {
        Horses =
        [
            new(static styles => styles.Mary, new(31, 0, 4), 120),
            new(static styles => styles.Storm, new(37, 0, 3.6f), 250),
            new(static styles => styles.Penny, new(15.6f, 0, -16), 280),
            new(static styles => styles.Star, new(8, 0, -0.2f), 275),
        ],
    };

    internal sealed record Shot(string Name, int Width, int Height, Vector3 From, Vector3 At, float Angle, Light Light)
    {
        public IReadOnlyList<Horse> Horses { get; init; } = [];

        /// <summary>Where the rider stands and waves, if at all.</summary>
        public Vector3? Rider { get; init; }

        /// <summary>Whatever stands less than so many metres ahead is left out: it would hide the horses.</summary>
        public float Foreground { get; init; }

        public bool IsInFront(Thing thing) => Vector3.Dot(thing.Position - From, Vector3.Normalize(At - From)) < Foreground;

        /// <summary>Where a spot on the ground is seen: in pixels from the middle, to the right and down.</summary>
        public Vector2 InPicture(Vector3 spot)
        {
            var seen = Vector3.Transform(spot, Matrix4x4.CreateLookAtLeftHanded(From, At, Vector3.UnitY));
            return new Vector2(seen.X, -seen.Y) / seen.Z / MathF.Tan(float.DegreesToRadians(Angle / 2)) * Height / 2;
        }
    }

    internal sealed record Horse(Func<HorseStyles, HorseStyleData> Look, Vector3 Place, float Yaw, GrownStage Age = GrownStage.Adult);
}
