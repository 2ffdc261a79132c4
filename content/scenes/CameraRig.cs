namespace Content.Scenes;

/// <summary>The player's eyes: above and behind the rider, and a second camera for looks at other places.</summary>
public static class CameraRig
{
    private static readonly Vector3 AboveAndBehind = new(0, 9.5f, -10.5f);
    private static readonly Vector3 AheadOfRider = new(0, 0, 1.3f); // the upper edge of the picture belongs to the interface

    /// <summary>Where the eyes are, seen from a place at which they look.</summary>
    public static Vector3 FromPlace => AboveAndBehind;

    /// <summary>Where the eyes are, seen from a rider who stands still.</summary>
    public static Vector3 FromRider => AboveAndBehind + AheadOfRider;

    /// <summary>Where the eyes are, seen from a pad that the rider walks up to from below.</summary>
    public static Vector3 FromPadAhead => AboveAndBehind + new Vector3(0, 0.9f, -2);

    /// <summary>A look at a place holds the rider, so it is brief: a second for each way at twelve metres, 0.6 at two, 1.4 at forty.</summary>
    private static readonly Blend Swift = new(BlendStyle.EaseInOut, 12);
    private const float Stretch = 0.28f;

    /// <param name="start">What is seen until there is a rider to follow.</param>
    /// <param name="air">An effect that is always in the air around what is seen.</param>
    public static Template At(Vector3 start, Template? air = null) => new("CameraRig", rig =>
    {
        var eye = rig.AddChild("MainCamera");
        eye.Place(start + AboveAndBehind, Angles.Look(-AboveAndBehind));
        eye.Add(new Camera());
        eye.Add(new CameraBrain { DefaultBlend = Swift });
        eye.Add(new Ear());
        eye.Add(new SeeThrough());
        eye.Add(new SeePast());
        if (air != null) eye.Add(air.Build()).LocalPosition = new(0, 0, AboveAndBehind.Length() - 2);
        rig.Add(new CameraController
        {
            DistanceExponent = Stretch,
            FollowVirtualCamera = Virtual("FollowCamera", AheadOfRider),
            FocusVirtualCamera = Virtual("FocusCamera", default),
        });

        VirtualCamera Virtual(string name, Vector3 aim)
        {
            var one = rig.AddChild(name);
            one.Place(eye.Position, eye.Rotation);
            one.Active = false;
            return one.Add(new VirtualCamera { FollowOffset = AboveAndBehind, Aim = aim });
        }
    });
}
