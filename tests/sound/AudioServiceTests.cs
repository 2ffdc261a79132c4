/*
 * Runs the audio service in a test world whose container holds a mixer and the installed service,
 * and checks it by two signs. Play returns null when it refuses a sound, so with maxCounts: 1 a
 * null tells that the same sound is still going. Where loudness matters, a constant clip of 0.5 is
 * brought into the bank and the mixer's output is read at its last sample. The constructor
 * prepares bank, sounds and service for each test, and time passes through Step and Run.
 */
using Content.Sounds;

public sealed class AudioServiceTests : IDisposable
{
    private readonly SoundBank _bank = new();
    private readonly TestWorld _test;
    private readonly IAudioService _audio;
    private readonly GameSounds _sounds;

    public AudioServiceTests()
    {
        _test = new TestWorld(game =>
        {
            game.BindExisting(GameSounds.Groups.Mixer());
            new AudioServiceInstaller(new AudioServiceConfigurationData()).Install(game);
        });
        // One second of zeros for each name: enough to be started, counted and ended, yet adding
        // nothing to what the mixer puts out. The music clips are marked as loops, coin is not.
        foreach (var name in (string[])["coin", SoundBank.Music("ranch"), SoundBank.Music("forest"), SoundBank.Music("garden")])
            _bank[name].Bring(new SoundClip(name, name != "coin", new float[SoundClip.Rate]));
        _sounds = new GameSounds(_bank);
        _audio = _test.Game.Get<IAudioService>();
        _audio.Initialize();
        _audio.SetSoundsVolume(0.5f); // as the settings begin
    }

    [Fact]
    public void A_sound_ends_with_its_clip_or_its_owner_and_then_counts_no_more()
    {
        var owner = _test.Put();
        var coin = _sounds.World("coin");
        var ended = 0;
        var heard = _audio.Play(coin, soundOwner: owner, maxCounts: 1);
        heard!.OnStopped += _ => ended++;
        Assert.Null(_audio.Play(coin, maxCounts: 1));
        // Deactivating the owner ends the sound by the next step, tells it once and frees its
        // place in the count. The 1.2 s further down free it again by outlasting the one-second
        // clip.
        owner.Active = false;
        _test.Step();
        Assert.Equal(1, ended);
        Assert.NotNull(_audio.Play(coin, maxCounts: 1));
        _test.Run(1.2f);
        Assert.NotNull(_audio.Play(coin, maxCounts: 1));
    }

    [Fact]
    public void A_shower_of_one_sound_is_thinned_out_and_no_crowd_of_sounds_silences_the_brook()
    {
        var mixer = _test.Game.Get<Mixer>();
        _bank["stream"].Bring(new SoundClip("stream", false, [.. Enumerable.Repeat(0.5f, SoundClip.Rate)]));
        _audio.Play(_sounds.World("stream", loop: true), mixer.Ear);
        var coin = _sounds.Interface("coin");
        // Fifty calls at the same moment yield one sound. The loop below therefore builds its own
        // sounds, twice as many as there are voices, with the priority of coin.
        Assert.Single(Enumerable.Range(0, 50), _ => _audio.Play(coin) != null);
        // Silent, but each wants a voice.
        for (var i = 0; i < 2 * Mixer.Voices; i++) _audio.Play(new() { AudioClip = coin.AudioClip, Priority = coin.Priority });
        var heard = new float[4 * Mixer.Block];
        mixer.Mix(heard);
        // The crowd consists of zeros, so what is heard in the last sample comes from the brook,
        // which must have kept its voice.
        Assert.True(heard[^1] > 0.1f);
    }

    [Theory, InlineData(10, 10), InlineData(20, 22)]
    public void A_brook_is_loudest_in_the_middle_of_the_picture_however_far_off_the_camera_is(float height, float behind)
    {
        var mixer = _test.Game.Get<Mixer>();
        var camera = _test.Put(new Ear());
        var heard = new float[4 * Mixer.Block];
        _bank["stream"].Bring(new SoundClip("stream", false, [.. Enumerable.Repeat(0.5f, SoundClip.Rate)]));
        _test.Put(_sounds.Murmur("stream", 1));
        var inTheMiddle = LoudnessLookingAt(0);
        Assert.True(inTheMiddle > 0.1f);
        Assert.InRange(LoudnessLookingAt(15), 0.1f * inTheMiddle, 0.6f * inTheMiddle);
        Assert.Equal(0, LoudnessLookingAt(40));
        Assert.Equal(inTheMiddle, LoudnessLookingAt(0), 0.01f);

        float LoudnessLookingAt(float z)
        {
            // The camera looks from its height and distance at (0, 0, z), so z is the ground in
            // the middle of the picture, while the brook stays where it was put.
            camera.Place(new(0, height, z - behind), Angles.Look(new(0, -height, behind)));
            _test.Run(1);
            mixer.Mix(heard);
            return heard[^1];
        }
    }

    [Fact]
    public void Work_far_beyond_the_picture_is_silent_and_takes_no_turn_from_what_is_near_but_a_call_carries()
    {
        var coin = _sounds.World("coin");
        var far = new Vector3(40, 0, 0);
        Assert.Null(_audio.Play(coin, far, maxCounts: 1));
        Assert.NotNull(_audio.Play(coin, Vector3.Zero, maxCounts: 1));
        Assert.NotNull(_audio.Play(_sounds.Carrying("whinny"), far));
    }

    [Fact]
    public void Of_several_changes_of_music_only_the_latest_is_heard()
    {
        _audio.PlayMusic(_sounds.Music("ranch"));
        _test.Run(1.1f);
        _audio.PlayMusic(_sounds.Music("forest"));
        _test.Run(0.3f);
        _audio.PlayMusic(_sounds.Music("garden"));
        _test.Run(2);
        // A probe that succeeds starts the sound itself, so ranch and forest can be asked just
        // once here; a refused one starts nothing, and garden may be asked again later.
        Assert.Null(_audio.Play(_sounds.Music("garden"), maxCounts: 1));
        Assert.NotNull(_audio.Play(_sounds.Music("ranch"), maxCounts: 1));
        Assert.NotNull(_audio.Play(_sounds.Music("forest"), maxCounts: 1));

        _audio.StopMusic();
        _test.Run(0.3f);
        _audio.PlayMusic(_sounds.Music("garden")); // has not gone yet, and stays
        _test.Run(2);
        Assert.Null(_audio.Play(_sounds.Music("garden"), maxCounts: 1));
        _audio.StopMusic();
        _test.Run(1);
        Assert.NotNull(_audio.Play(_sounds.Music("garden"), maxCounts: 1));
    }

    [Fact]
    public void The_interface_is_heard_again_and_again_while_the_game_stands_still()
    {
        _test.World.Clock.Scale = 0;
        for (var press = 0; press < 3; press++)
        {
            Assert.NotNull(_audio.Play(_sounds.Interface("coin")));
            // This time passes although the clock's scale is 0, and it keeps the presses apart, so
            // that they are not thinned out like calls of one moment.
            _test.Run(0.2f);
        }
        _test.Run(1);
        Assert.NotNull(_audio.Play(_sounds.Interface("coin"), maxCounts: 1)); // and they have ended
    }

    [Theory]
    [InlineData(0, 0.85f, 1)] // beside the rider
    [InlineData(16, 0.3f, 0.6f)] // at the upper edge of the picture
    [InlineData(-14, 0.1f, 0.4f)] // near the camera, but far below the picture
    [InlineData(23, 0, 0)] // out of sight
    public void The_world_is_heard_through_the_camera_that_follows_the_rider(float ahead, float least, float most)
    {
        var rider = _test.Put();
        var mixer = _test.Game.Get<Mixer>();
        rider.Position = new(35, 0, 40);
        var rig = Content.Scenes.CameraRig.At(default).Copy(_test.Game, _test.World.Lasting).Get<ICameraController>();
        rig.Initialize();
        rig.SetFollowCameraTargetImmediately(rider);
        _test.Run(1);
        _bank["stream"].Bring(new SoundClip("stream", false, [.. Enumerable.Repeat(0.5f, SoundClip.Rate)]));
        var stream = _sounds.World("stream", loop: true);
        _audio.Play(stream, rider.Position + new Vector3(0, 0, ahead));
        var heard = new float[4 * Mixer.Block];
        mixer.Mix(heard);
        // Dividing by the clip's level and the sound's own volume leaves the share that its place
        // lets through, from 0 to 1.
        Assert.InRange(heard[^1] / (0.5f * stream.Volume), least, most);
    }

    [Fact]
    public void A_button_can_be_heard()
    {
        var coin = _sounds.World("coin");
        var button = Tree.Box().Size(100, 60).At(0, 0).With(new Button(), new ButtonClickSoundUI { ClickSound = coin });
        _test.World.Lasting.Add(Tree.Box(button).With(new Canvas()));
        _test.Step();
        foreach (var kind in (InputKind[])[InputKind.PointerDown, InputKind.PointerUp])
            _test.World.Input.Feed(new InputEvent { Kind = kind, Point = button.Rectangle.OnWindow.Middle });
        _test.Step();
        // The sound of the button is still playing, so a second coin is refused: the null is the
        // proof that the click was heard.
        Assert.Null(_audio.Play(coin, maxCounts: 1));
    }

    public void Dispose() => _test.Dispose();
}
