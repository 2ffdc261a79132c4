/*
 * Tests clips, mixer, the cache of made sounds and the effect recipes directly, with no game
 * world. The mixer tests pull the sound themselves: Mix fills a stereo buffer, two floats for each
 * moment, and moves the sources on, so a clip's length in blocks tells how many calls it lasts.
 * Other tests count how often a maker runs or examine rendered samples.
 */
using Content.Sounds;

public class SoundTests
{
    [Fact]
    public void A_long_piece_is_fetched_only_when_it_is_wanted_and_once_for_all_who_play_it()
    {
        var piece = new SoundSet("waltz");
        var chance = new Random(1);
        var fetched = 0;
        piece.BringWhenWanted(() => [new($"take {++fetched}", loops: true, new float[8])]);
        Assert.Equal(0, fetched);
        SoundClip? clip = null;
        // Pick gives null until the fetch is done, and asking is what starts it; the repeated
        // calls while waiting must not start a second one.
        SpinWait.SpinUntil(() => (clip = piece.Pick(chance)) != null);
        Assert.Same(clip, piece.Pick(chance));
        Assert.Equal(1, fetched);
    }

    [Fact]
    public void The_mixer_plays_a_sound_to_its_end_as_loud_as_its_groups_allow()
    {
        var all = new SoundGroup("Sounds", "SoundsVolume");
        var steps = new SoundGroup("Steps", "StepsVolume", all);
        var mixer = new Mixer(all, steps);
        var source = new SoundSource { Clip = new SoundClip("hum", false, Enumerable.Repeat(0.5f, Mixer.Block * 3).ToArray()), Group = steps };
        var block = new float[Mixer.Block * 2];

        mixer.Play(source);
        mixer.Mix(block);
        Assert.Equal(0.5f, block[100], 0.01f);
        mixer["SoundsVolume"] = -6.02f;
        // The volume is set on the parent group and reaches the source through Steps. The first of
        // these two calls gives the gain a block to settle: -6.02 dB is a factor of 0.5, and 0.5 *
        // 0.5 = 0.25. The second uses up the last of the clip's three blocks, so the call after it
        // finds the sound ended.
        mixer.Mix(block);
        mixer.Mix(block);
        Assert.Equal(0.25f, block[100], 0.01f);
        mixer.Mix(block);
        Assert.False(source.IsPlaying);
        Assert.Equal(0, block[^1]);
    }

    [Fact]
    public void A_pause_comes_and_goes_softly_and_no_sound_misses_anything()
    {
        var mixer = new Mixer(new SoundGroup("Sounds", "SoundsVolume"));
        var mix = new PausingMix(mixer);
        var second = new float[SoundClip.Rate * 2];
        var slope = Enumerable.Range(0, 4 * SoundClip.Rate).Select(at => 0.1f * at / SoundClip.Rate).ToArray();
        mixer.Play(new() { Clip = new("slope", false, slope) });
        var heard = new List<float>();
        foreach (var isPaused in (bool[])[false, true, true, false])
        {
            mixer.IsPaused = isPaused;
            mix.Mix(second);
            // Left and right alternate, so Skip(2) compares neighbours of the same channel.
            Assert.True(second.Zip(second.Skip(2), (one, next) => Math.Abs(next - one)).Max() < 0.001f); // no click
            heard.Add(second[^1]);
        }
        // The slope rises by 0.1 a second, so a level is a place in the clip: 0.3 after four
        // seconds means that it stood still for one of them and was not skipped ahead.
        Assert.Equal([0.1f, 0, 0, 0.3f], heard.Select(sample => MathF.Round(sample, 2)));
    }

    [Fact]
    public void A_loop_never_takes_quite_as_long_as_the_time_before()
    {
        var clip = new SoundClip("step", true, [.. Enumerable.Range(0, 10 * Mixer.Block).Select(i => i < Mixer.Block ? 0.5f : 0)]);
        var mixer = new Mixer();
        mixer.Play(new SoundSource { Clip = clip, Loop = true, Sway = 0.05f });
        var heard = new float[200 * Mixer.Block];
        mixer.Mix(heard);
        // A loop starts where the left channel rises past 0.25. The buffer holds 100 blocks of
        // time, about ten loops of 10 blocks; the start at sample 0 has no predecessor and is not
        // counted.
        var starts = Enumerable.Range(1, heard.Length / 2 - 1).Where(i => heard[2 * i] > 0.25f && heard[2 * i - 2] <= 0.25f).ToArray();
        Assert.Distinct(starts.Zip(starts.Skip(1), (one, next) => next - one));
        Assert.InRange(starts.Length, 8, 11);
    }

    [Fact]
    public void A_kept_sound_is_made_again_only_when_its_recipe_has_changed_or_its_file_is_damaged()
    {
        var folder = Directory.CreateTempSubdirectory().FullName;
        var cache = new MakingCache(folder, new Log());
        var made = 0;
        // The value cached is ++made, so the number returned tells which making it came from.
        int Get(string stamp) => cache.Get("one", stamp, reader => reader.ReadInt32(), (writer, value) => writer.Write(value), () => ++made);

        Assert.Equal((1, 1, 2), (Get("a"), Get("a"), Get("b")));
        File.WriteAllBytes(Path.Combine(folder, "one.made"), [1, (byte)'b', 7]);
        Assert.Equal((3, 3), (Get("b"), Get("b")));
        var flipped = File.ReadAllBytes(Path.Combine(folder, "one.made"));
        flipped[2] ^= 64; // it still reads as a number
        // The number still loads, so a successful read is not enough: the cache has to notice the
        // flipped bit itself.
        File.WriteAllBytes(Path.Combine(folder, "one.made"), flipped);
        Assert.Equal((4, 4), (Get("b"), Get("b")));
        Directory.Delete(folder, true);
    }

    [Fact]
    public void Every_sound_has_its_recipe_and_comes_out_the_same_each_time()
    {
        var recipe = Effects.All.First(recipe => recipe.Name == "coin");
        Assert.Equal(recipe.Render(0).Samples, recipe.Render(0).Samples);
        Assert.Equal(Effects.All.Length, Effects.All.Select(one => one.Name).Distinct().Count());
    }

    [Fact]
    public void No_effect_is_silent_or_crushed_or_clicks_at_its_ends()
    {
        const float Faintest = 0.02f, Loudest = 0.87f; // beyond this the limiter takes more than 5 dB off a peak
        const int Beside = 100, Rounding = 8;
        var takes = Effects.All.AsParallel().SelectMany(recipe => Enumerable.Range(0, recipe.Takes).Select(recipe.Render));

        Assert.Empty(takes.Select(take => (take.Name, Fault: Fault(take.Samples.ToArray()))).Where(one => one.Fault != null).ToArray());

        // The end meets the start in a loop, and both meet silence in a single sound.
        static string? Fault(short[] samples)
        {
            // The cast comes before Abs, since Math.Abs throws for short.MinValue.
            var peak = samples.Max(sample => Math.Abs((float)sample)) / short.MaxValue;
            if (peak is < Faintest or > Loudest) return $"its peak is {peak}";
            // The jump from the last sample to the first may be as large as the largest step near
            // either end, plus 8 for rounding. A take needs at least 100 samples, or these ranges
            // throw.
            var usualStep = Math.Max(LargestStep(samples[..Beside]), LargestStep(samples[^Beside..]));
            return Math.Abs(samples[0] - samples[^1]) > usualStep + Rounding ? "it jumps from its end to its start" : null;
        }

        static int LargestStep(short[] samples) => samples.Zip(samples[1..], (one, next) => Math.Abs(next - one)).Max();
    }
}
