namespace Engine;

// How a tween, or a sequence with all its parts, is brought to a moment of its time.
public sealed partial class Tweens
{
    /// <summary>Brings the tween to a time since its start, and tells whether that is its end.</summary>
    private bool Seek(TweenRun run, double time)
    {
        if (!run.IsUnderWay)
        {
            run.IsUnderWay = true;
            Call(run.Started);
            if (run.HasEnded) return false;
            if (!run.HasStart && run.Fetch != null)
            {
                run.Start = run.Fetch(run);
                run.HasStart = true;
            }
        }
        var isOver = time >= run.Total;
        if (run.IsSequence) SeekParts(run, time, isOver);
        else Pose(run, isOver ? run.Total : time);
        Call(run.Stepped);
        return isOver && !run.HasEnded;
    }

    /// <summary>Only the values, without any call.</summary>
    private void Pose(TweenRun run, double time)
    {
        var (loop, share) = Split(run, time);
        if (run.GoesBackIn(loop)) share = 1 - share;
        if (run.IsSequence)
        {
            PoseParts(run, share * run.Length);
            return;
        }
        if (run.Play == null || run.Owner is { IsDestroyed: true }) return;
        run.Reached = run.Eased((float)share) + run.Carried + (run.LoopType == LoopType.Incremental ? loop : 0);
        try { run.Play(run, run.Reached); }
        catch (Exception error)
        {
            run.HasEnded = true;
            _world.Log.Error("[Tweens]", error);
        }
    }

    /// <summary>Several parts may move the same thing: what lies ahead goes to its start first, so that what is under way has the last word.</summary>
    private void PoseParts(TweenRun run, double time)
    {
        for (var i = run.Parts.Count - 1; i >= 0; i--)
            if (run.Parts[i] is { IsUnderWay: true } part && part.At + part.Delay > time) Pose(part, 0);
        for (var i = 0; i < run.Parts.Count; i++)
            if (run.Parts[i] is { IsUnderWay: true } part && part.At + part.Delay <= time) Pose(part, Math.Min(time - part.At - part.Delay, part.Total));
    }

    private void SeekParts(TweenRun run, double time, bool isOver)
    {
        var (loop, share) = Split(run, time);
        for (; run.Loop < loop; run.Loop++)
        {
            SeekLoop(run, run.Length);
            if (run.LoopType != LoopType.Yoyo || run.Loop % 2 == 1) Rewind(run, run.LoopType == LoopType.Incremental);
        }
        SeekLoop(run, isOver ? run.Length : share * run.Length);
    }

    private void SeekLoop(TweenRun run, double time)
    {
        if (run.GoesBackIn(run.Loop))
        {
            PoseParts(run, run.Length - time);
            return;
        }
        for (var i = 0; i < run.Parts.Count && !run.HasEnded; i++)
        {
            var part = run.Parts[i];
            if (!part.HasEnded && time >= part.At + part.Delay && Seek(part, time - part.At - part.Delay)) Complete(part);
        }
    }

    /// <summary>Makes its parts ready for another round, from their start or from where they are.</summary>
    private void Rewind(TweenRun run, bool goesOn)
    {
        if (!goesOn) PoseParts(run, 0);
        foreach (var part in run.Parts)
        {
            if (goesOn) part.Carried = part.Reached;
            part.HasEnded = false;
            part.IsUnderWay = false;
            part.Loop = 0;
            if (part.IsSequence) Rewind(part, goesOn);
        }
    }

    /// <summary>In which of its loops a time lies, and how far in.</summary>
    private static (int Loop, double Share) Split(TweenRun run, double time)
    {
        if (run.Length <= 0 || time >= run.Total)
        {
            var loops = run.Sequence != null ? Math.Abs(run.Loops) : run.Loops; // inside a sequence an endless one has one
            return (Math.Max(loops - 1, 0), 1);
        }
        var loop = (int)(time / run.Length);
        return (loop, time / run.Length - loop);
    }
}
