/// <summary>
/// Runs a CameraController in a test world and checks where the eye ends up, how long its blends
/// last and in which order its events come. xUnit builds a new instance for each case, so the
/// constructor sets up a new rig: an eye with camera and brain, a follow camera on the rider and a
/// focus camera on a place 32 along X. The X of the eye therefore tells how far a blend has got,
/// from 0 at the rider to 32 at the place. A test asks the controller for something, lets the world
/// run, then reads the eye, the brain or the events heard.
/// </summary>
public sealed class CameraTests : IDisposable
{
    private readonly TestWorld _test = new();
    private readonly CameraController _camera;
    private readonly SceneObject _rider, _place;
    private readonly List<string> _heard = [];

    public CameraTests()
    {
        var rig = _test.Put();
        var eye = rig.AddChild("Eye");
        eye.Add(new Camera());
        eye.Add(new CameraBrain());
        _camera = rig.Add(new CameraController { FollowVirtualCamera = Virtual("Follow"), FocusVirtualCamera = Virtual("Focus") });
        _rider = _test.Put();
        _place = _test.Put();
        _place.Position = new(32, 0, 0);
        _camera.Initialize();
        _camera.SetFollowCameraTargetImmediately(_rider);
        _camera.SetFocusCameraTargetImmediately(_place);
        // Subscribed only after the first targets are set, so that the list holds nothing but what
        // a test itself sets off.
        _camera.OnBlendToFocusStarted += () => _heard.Add("away");
        _camera.OnBlendToFollowStarted += seconds => _heard.Add($"back in {seconds:0.0}");
        _camera.OnBlendToFollowCompleted += () => _heard.Add("back");
        _test.Step(2);

        VirtualCamera Virtual(string name)
        {
            var one = rig.AddChild(name);
            one.Active = false;
            // Without damping the eye has no lag, so positions can be compared to a hundredth.
            return one.Add(new VirtualCamera { Damping = 0 });
        }
    }

    public void Dispose() => _test.Dispose();

    [Fact]
    public void A_sign_faces_the_camera_as_it_stood_when_the_sign_was_shown()
    {
        var scene = _test.Game.Child(_place);
        scene.BindExisting<ICameraController>(_camera);
        var sign = new Template("Sign", static one => one.Add(new AlignToCameraView())).Copy(scene, _place);
        var eye = _camera.MainCamera.Object;
        var first = _camera.MainCamera.Object.Forward;
        // Turning the eye must leave the sign as it is. Only switching the sign off and on again
        // makes it take the new yaw of 90.
        eye.Yaw = 90;
        Assert.Equal(0, Vector3.Distance(first, sign.Forward), 0.001f);
        sign.Active = false;
        sign.Active = true;
        Assert.Equal(90, sign.Yaw, 0.01f);
    }

    /// <summary>
    /// Four times the distance takes twice the time: both 8 in 2 s and 32 in 4 s fit the square
    /// root of half the distance. At distance 0 no length is checked, only that nothing is still
    /// blending after 0.11 s.
    /// </summary>
    [Theory, InlineData(8, 2), InlineData(32, 4), InlineData(0, 0.01f)]
    public void A_blend_that_goes_further_takes_longer(float distance, float seconds)
    {
        _place.Position = new(distance, 0, 0);
        _camera.BlendToFocusCamera();
        _test.Step(2);
        var brain = _camera.MainCamera.Object.Get<CameraBrain>();
        if (distance > 0) Assert.Equal(seconds, brain.ActiveBlend!.Seconds, 0.001f);
        _test.Run(seconds + 0.1f);
        Assert.Null(brain.ActiveBlend);
        Assert.Equal(distance, _camera.MainCamera.Object.Position.X, 0.01f);
    }

    [Fact]
    public void Leaning_in_holds_nobody_and_ends_at_the_distance_that_was_chosen_meanwhile()
    {
        var eye = _camera.MainCamera.Object;
        var usual = eye.Position;
        var work = new Vector3(2, 1, 0);
        _camera.LeanIn(work);
        // The height changes while the eye leans in. It must not move the leaning eye, but it must
        // count once the eye is back.
        _camera.SetFollowCameraHeight(1.5f, 0.5f);
        _test.Run(2);
        Assert.Equal(0, Vector3.Distance(work + _camera.LeaningOffset, eye.Position), 0.01f);
        _camera.LeanBack();
        _test.Run(2);
        // The rider stands at the origin, so the position of the eye equals its follow offset, and
        // a height factor of 1.5 simply scales it.
        Assert.Equal(0, Vector3.Distance(usual * 1.5f, eye.Position), 0.01f);
        Assert.Empty(_heard);
    }

    [Fact]
    public void A_look_at_a_place_goes_there_stays_and_comes_back_and_a_second_one_is_answered_at_once()
    {
        _camera.FocusTarget(_place, 1, 0.5f, () => _heard.Add("there"), () => _heard.Add("done"), 60);
        // The first look is still under way, so this one is turned down: its completion is called
        // at once and its arrival not at all. "refused" even comes before "away", which is raised
        // only when the world runs.
        _camera.FocusTarget(_rider, 1, 0, () => _heard.Add("never"), () => _heard.Add("refused"));
        _test.Run(5);
        Assert.Equal(60, _camera.MainCamera.FieldOfView, 0.01f);
        Assert.True(_camera.IsVisibleView(_place.Position));
        Assert.False(_camera.IsVisibleView(_rider.Position));
        _test.Run(6);
        // The 4.0 seconds are those of a blend over a distance of 32, as in the theory above.
        Assert.Equal(["refused", "away", "there", "back in 4.0", "back", "done"], _heard);
        Assert.Equal((0f, 40f), (_camera.MainCamera.Object.Position.X, _camera.MainCamera.FieldOfView));
    }

    /// <summary>
    /// Called back after 1 s or after 5 s, the look gives the same events, and the way back takes 1
    /// s instead of the usual 4.
    /// </summary>
    [Theory, InlineData(1), InlineData(5)]
    public void A_look_that_is_called_back_ends_within_a_second_and_keeps_nobody_waiting(float after)
    {
        _camera.FocusTarget(_place, 9, 0, () => _heard.Add("there"), () => _heard.Add("done"));
        _test.Run(after);
        _camera.ComeBack();
        _test.Run(1.1f);
        Assert.Equal(["away", "there", "back in 1.0", "back", "done"], _heard);
    }

    [Fact]
    public void Whoever_waits_for_the_way_back_is_freed_when_the_camera_goes()
    {
        _camera.FocusTarget(_place, 9, onComplete: () => _heard.Add("done"));
        _test.Run(1);
        _camera.Object.Destroy();
        _test.Step(3);
        // Destroying the camera in mid-look still raises the event for the end of the way back,
        // but the onComplete of the look is not called.
        Assert.Equal(["away", "back"], _heard);
    }

    [Fact]
    public void An_override_sets_the_time_of_every_blend_until_it_is_cleared()
    {
        var brain = _camera.MainCamera.Object.Get<CameraBrain>();
        _camera.SetBlendTimeOverride(1, BlendStyle.Linear);
        _camera.BlendToFocusCamera();
        _test.Run(0.5f);
        Assert.Equal(1, brain.ActiveBlend!.Seconds);
        // Halfway through a linear second the eye is halfway to 32. The tolerance of 0.6 is worth
        // about 0.02 s of travel.
        Assert.Equal(16, _camera.MainCamera.Object.Position.X, 0.6f);
        _test.Run(1);
        _camera.ClearBlendTimeOverride();
        _camera.BlendToFollowCamera();
        _test.Step(2);
        Assert.Equal(4, brain.ActiveBlend!.Seconds, 0.001f);
    }

    [Fact]
    public void A_new_height_takes_over_from_where_the_old_one_has_got_to()
    {
        var follow = _camera.FollowVirtualCamera;
        var height = follow.FollowOffset.Y;
        _camera.SetFollowCameraHeight(1.5f, 1);
        _test.Run(0.5f);
        var half = follow.FollowOffset.Y;
        // From factor 1 to 1.5 in one second, the half second gives 1.25. The next call sets out
        // from there and needs its own full second.
        Assert.Equal(height * 1.25f, half, 0.4f);
        _camera.SetFollowCameraHeight(1, 1);
        _test.Run(1.1f);
        Assert.Equal(height, follow.FollowOffset.Y, 0.001f);
    }

    [Fact]
    public void A_lower_view_keeps_its_distance_and_its_height_setting_and_goes_back_to_where_it_was()
    {
        var follow = _camera.FollowVirtualCamera;
        var before = follow.FollowOffset;
        _camera.SetFollowCameraTilt(15, 1);
        _camera.SetFollowCameraHeight(1.5f, 1);
        _test.Run(1.1f);
        Assert.Equal(before.Length() * 1.5f, follow.FollowOffset.Length(), 0.01f);
        // Height scales the offset and tilt turns it, so the length shows the one and the angle
        // the other, though both change at once.
        Assert.Equal(15, Lift(before) - Lift(follow.FollowOffset), 0.01f);
        _camera.SetFollowCameraTilt(0, 1);
        _test.Run(1.1f);
        Assert.Equal(0, Vector3.Distance(before * 1.5f, follow.FollowOffset), 0.01f);

        // The angle above the ground in degrees. Z is negated because the camera hangs behind its
        // target, at negative Z.
        static float Lift(Vector3 offset) => float.RadiansToDegrees(MathF.Atan2(offset.Y, -offset.Z));
    }

    [Fact]
    public void A_smooth_change_of_target_glides_over_and_then_follows()
    {
        _camera.SetFollowCameraTarget(_place, 0.5f);
        _test.Run(0.2f);
        Assert.InRange(_camera.MainCamera.Object.Position.X, 1, 40);
        _test.Run(0.5f);
        // The glide is over after 0.7 s, so a move of the target must now show within two steps,
        // and no FollowAnchor may be left under the root.
        _place.Position = new(50, 0, 0);
        _test.Step(2);
        Assert.Equal(50, _camera.MainCamera.Object.Position.X, 0.01f);
        Assert.Null(_test.World.Root.Child("FollowAnchor"));
    }
}
