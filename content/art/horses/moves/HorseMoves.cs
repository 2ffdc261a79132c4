namespace Content.Art.Horses;

/// <summary>What horses do, and what leads from one to the next. Riders' horses set "Velocity" and "AngularVelocity", guests' horses "Speed" and "IdleBlend"; "Character" and "Look" are for all.</summary>
public static class HorseMoves
{
    /// <summary>Stands, looks around, walks, trots and gallops.</summary>
    private sealed class Going : Motion
    {
        public override float Length => 60;

        public override void Sample(Animator animator, float time, Span<float> numbers)
        {
            var pose = new Pose(numbers);
            var character = animator.GetFloat(Cues.Character);
            var moment = animator.Age * (0.85f + 0.3f * character) + 60 * character; // each in its own time
            Clips.Idle.Sample(numbers, moment);
            if (MathF.Max(animator.GetFloat(Cues.IdleBlend), Clips.Curious(moment)) is > 0 and var blend)
            {
                Span<float> other = stackalloc float[Pose.Length];
                Clips.LookAround.Sample(other, moment);
                pose.Mix(new(other), 1 - blend, blend);
            }
            ((HorseSkeleton)animator.Skeleton).Steps.Lay(pose);
            if (animator.GetFloat(Cues.Look) is not 0 and var look) Clips.LookTo(pose, look);
            if (animator.GetFloat(Cues.AngularVelocity) is not 0 and var turn)
            {
                Span<float> lean = stackalloc float[Pose.Length];
                lean.Clear();
                Clips.Lean(new(lean), Math.Clamp(turn, -1, 1));
                pose.Mix(new(lean), 1, 1);
            }
        }
    }

    private static readonly Clip[] Once =
    [
        Clips.Gather, Clips.Jump, Clips.Pet, Clips.Greet, Clips.Drink, Clips.Eat, Clips.Refuse, Clips.Shake, Clips.Nuzzle, Clips.Wobble, Clips.Prance, Clips.Bathe, Clips.Sunbathe,
    ];

    /// <summary>These go on for as long as the flag of their name is set.</summary>
    private static readonly Clip[] Kept = [Clips.GiveHoof];

    /// <summary>Each single movement is started by the trigger of its name.</summary>
    public static readonly MotionLayer Layer = new("Base", [new("Going", new Going()), .. Once.Concat(Kept).Select(clip => new MotionState(clip.Name, clip))],
    [
        .. Once.Select(clip => new MotionStep(null, clip.Name, animator => animator.Take(new(clip.Name)), clip == Clips.Jump || clip == Clips.Gather ? 0.08f : 0.25f)),
        new(Clips.Jump.Name, "Going", static animator => animator.Progress > Clips.Landing, 0.12f), // it runs on as soon as it has landed
        .. Once.Where(clip => clip != Clips.Jump).Select(clip => new MotionStep(clip.Name, "Going", IsRiddenOn)),
        .. Once.Select(clip => new MotionStep(clip.Name, "Going", null, 0.25f, AtEnd: true)),
        .. Kept.Select(clip => new MotionStep("Going", clip.Name, animator => animator.Is(new(clip.Name)) && !IsRiddenOn(animator), 0.4f)),
        .. Kept.Select(clip => new MotionStep(clip.Name, "Going", animator => !animator.Is(new(clip.Name)) || IsRiddenOn(animator), 0.3f)),
    ])
    {
        Cues =
        [
            Cues.Speed, Cues.Velocity, Cues.AngularVelocity, Cues.Character, Cues.IdleBlend, Cues.Look,
            .. Once.Concat(Kept).Select(static clip => new Cue(clip.Name)),
        ],
    };

    private static bool IsRiddenOn(Animator animator) => animator.GetFloat(Cues.Velocity) > 0.2f;
}
