using System.Diagnostics;
using System.Runtime;
using Engine;

/// <summary>
/// A place drawn by the processor alone, at each level of quality in turns, so that whatever else happens on the machine meets all.
/// What a picture takes of the processor hardly depends on that, while the pictures a second do.
/// </summary>
internal sealed class PictureMeasurement
{
    private const int Turns = 3, FramesATurn = 24, Settling = 2;
    private static readonly float[] Goals = [60, 35, 20]; // pictures a second, from the lowest level on

    private readonly World _world;
    private readonly Action<float> _frame;
    private readonly ProcessorCard _card;

    public PictureMeasurement(PictureBenchmark benchmark, ProcessorCard card)
    {
        _card = card;
        (_world, _frame) = benchmark.Prepare();
        card.Show(_world);
        Levels = [.. Quality.Levels.Zip(Goals, static (quality, goal) => new Level(quality, goal)).Reverse()];
        foreach (var level in Levels) Run(level, FramesATurn); // pictures are painted
        if (benchmark.IsBrief)
        {
            foreach (var level in Levels) WatchPasses(level);
            return;
        }
        AwaitCompiler();
        for (var turn = 0; turn < Turns; turn++)
            foreach (var level in Levels) Measure(level);
        foreach (var level in Levels) WatchPasses(level);
        (LightDiffers, FrameDiffers) = Compare();
    }

    /// <summary>The highest first.</summary>
    public IReadOnlyList<Level> Levels { get; }

    /// <summary>By how much the picture differs from one whose light was not worked out later: its pixels' mean, from 0 to 1.</summary>
    public double LightDiffers { get; }

    /// <summary>And by how much one that is finished a frame later differs from one that is drawn at once.</summary>
    public double FrameDiffers { get; }

    /// <summary>It makes whatever runs often quicker, on cores of its own: that would count as work on the pictures.</summary>
    private void AwaitCompiler()
    {
        const int MostTurns = 12, Few = 10; // methods
        for (var turn = 0; turn < MostTurns; turn++)
        {
            var known = JitInfo.GetCompiledMethodCount();
            foreach (var level in Levels) Run(level, FramesATurn / Levels.Count);
            if (JitInfo.GetCompiledMethodCount() - known < Few) return;
        }
    }

    private void Measure(Level level)
    {
        Run(level, Settling);
        var (start, work) = (Stopwatch.GetTimestamp(), Environment.CpuUsage.TotalTime);
        Run(level, FramesATurn);
        level.Seconds.Add(Stopwatch.GetElapsedTime(start).TotalSeconds / FramesATurn);
        level.Work.Add((Environment.CpuUsage.TotalTime - work).TotalSeconds / FramesATurn);
    }

    private void WatchPasses(Level level)
    {
        Run(level, Settling);
        List<PassWatch> frames = [];
        for (var i = 0; i < FramesATurn; i++)
        {
            _card.WatchPasses(true);
            frames.Add(_card.Passes!);
            Run(level, 1);
        }
        _card.WatchPasses(false);
        level.Triangles = _card.Triangles;
        foreach (var pass in Enum.GetValues<Pass>()) // but for the slowest: a machine stops for a moment now and then, whatever it draws
            level.Passes[pass] = (frames.Sum(frame => frame[pass]) - frames.Max(frame => frame[pass])) / (FramesATurn - 1);
    }

    private (double Light, double Frame) Compare()
    {
        Run(Levels[0], 1);
        _frame(0);
        var late = _card.Take(() => _frame(0));
        var whole = _card.Take(_world, lightsAtOnce: false);
        var atOnce = _card.Take(_world, lightsAtOnce: true);
        return (Difference(whole, atOnce), Difference(late, whole));
    }

    private static double Difference(Picture one, Picture other) =>
        one.Pixels.Zip(other.Pixels, static (a, b) => Math.Abs(a - b)).Average() / byte.MaxValue;

    private void Run(Level level, int frames)
    {
        _world.Views.Quality = level.Quality;
        for (var i = 0; i < frames; i++) _frame(1 / level.Goal);
    }

    /// <summary>What a picture takes at a level: in seconds, and in seconds of all cores together, for each turn.</summary>
    /// <param name="Goal">Pictures a second that it should reach. Time passes as if it did.</param>
    public sealed record Level(Quality Quality, float Goal)
    {
        public List<double> Seconds { get; } = [];
        public List<double> Work { get; } = [];

        public long Triangles { get; set; }

        /// <summary>Milliseconds.</summary>
        public Dictionary<Pass, double> Passes { get; } = [];

        /// <summary>How much of a picture is spent on what one sees through, most of which makes room for the rider.</summary>
        public double ShareOfGlass => Passes[Pass.Glass] / Passes.Values.Sum();

        public double Rate => 1 / Median(Seconds);

        /// <summary>Seconds of all cores together.</summary>
        public double Effort => Median(Work);

        private static double Median(List<double> values) => values.Order().ElementAt(values.Count / 2);
    }
}
