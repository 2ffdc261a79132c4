namespace Content.Scenes;

/// <summary>The player's eyes: above and behind the rider, and a second camera for looks at other places.</summary>
public static class CameraRig
{
    private static readonly Vector3 AboveAndBehind = new(0, 14, -10);

    /// <param name="start">What is seen until there is a rider to follow.</param>
    public static Template At(Vector3 start) => new("CameraRig", rig =>
    {
        var eye = rig.AddChild("MainCamera");
        eye.Place(start + AboveAndBehind, Angles.Look(-AboveAndBehind));
        eye.Add(new Camera());
        eye.Add(new CameraBrain());
        eye.Add(new SeeThrough());
        rig.Add(new CameraController { FollowVirtualCamera = Virtual("FollowCamera"), FocusVirtualCamera = Virtual("FocusCamera") });

        VirtualCamera Virtual(string name)
        {
            var one = rig.AddChild(name);
            one.Place(eye.Position, eye.Rotation);
            one.Active = false;
            return one.Add(new VirtualCamera { FollowOffset = AboveAndBehind });
        }
    });
}
