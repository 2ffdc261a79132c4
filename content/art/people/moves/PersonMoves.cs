using System.Runtime.InteropServices;

namespace Content.Art.People;

/// <summary>What people do, and what leads from one to the next. Everybody knows everything; who sets which parameter is the game's affair.</summary>
public static class PersonMoves
{
    /// <summary>A pose that depends on how the person gets on.</summary>
    private sealed class Motion(Func<Animator, float, Pose> pose, Clip? clip = null) : Engine.Motion
    {
        public override float Length => clip?.Length ?? 60;

        public override void Sample(Animator animator, float time, Span<float> numbers) => MemoryMarshal.Cast<float, Pose>(numbers)[0] = pose(animator, time);

        public override void Pass(Animator animator, float from, float to) => clip?.Pass(animator, from, to);
    }

    /// <summary>The state of who stands or walks, and does nothing else.</summary>
    public const string Goes = "Going";

    /// <summary>The one of <see cref="Layers"/> that holds the arms out for a load.</summary>
    public const int CarryingLayer = 1;

    private const string Rides = "Riding", Sits = "Sitting", Swings = "Swinging", Breaks = "Breaking";

    private static readonly MotionState[] Once =
    [
        new("GetOnHorse", Clips.GetOn), new("GetOffHorse", Clips.GetOff), new("Angry", Clips.Angry), new("Looking", Clips.LookAround),
        new("Dissatisfied", Clips.Dissatisfied), new("GetNotebook", Clips.TakeNotes), new("FallTrigger", Clips.Fall), new("Clapping", Clips.Applause),
        new("Show", new Clip(5 * Clips.Wave.Length, false, Clips.Wave.At, new ClipEvent(0.9f, "Activate"))), // on a stage
        new("Beaming", Clips.Beam),
        new("GetOffHorseRight", Clips.GetOffRight),
    ];

    /// <summary>These go on for as long as their parameter is set.</summary>
    private static readonly MotionState[] While =
    [
        new("Waving", new Motion((animator, time) => WithLegs(animator, Clips.Wave.At(time)), Clips.Wave)), new("Pumping", Clips.Pump), new("Brushing", Clips.Brush),
        new("Hammering", Clips.Hammer), new("Dancing", Clips.Dance), new("Strumming", Clips.Strum), new("Applauding", Clips.Clap),
    ];

    public static readonly MotionLayer[] Layers =
    [
        new("Base",
        [
            new(Goes, new Motion(Going)), new(Rides, new Motion(Riding)), new(Sits, new Motion(Riding)), new("StandUp", Clips.StandUp),
            new(Swings, new Motion((animator, time) => WithLegs(animator, Stroke(animator, time)), Clips.Swing)), new(Breaks, Clips.Hit), .. Once, .. While,
        ],
        [
            .. Once.Select(one => new MotionStep(null, one.Name, animator => animator.Take(one.Name))),
            new(null, Goes, static animator => animator.Take("Leave")),
            new("GetOnHorse", Sits, AtEnd: true), // until the game says that the ride begins
            new(Sits, Rides, static animator => animator.Is("IsRiding"), 0),
            new(Sits, Goes, static animator => animator.Is("IsMoving")),
            new(Goes, Rides, static animator => animator.Is("IsRiding")),
            new(Rides, Goes, static animator => !animator.Is("IsRiding")),
            new("FallTrigger", "StandUp", AtEnd: true),
            new("StandUp", Goes, AtEnd: true),
            new(Goes, Swings, static animator => animator.Is("IsAttacking"), 0.1f),
            new(Swings, Goes, static animator => !animator.Is("IsAttacking")),
            new(Goes, Breaks, static animator => animator.Is("IsBreaking")),
            new(Breaks, Goes, static animator => !animator.Is("IsBreaking")),
            .. Once.Select(one => new MotionStep(one.Name, Goes, AtEnd: true)),
            .. While.Select(one => new MotionStep(Goes, one.Name, animator => animator.Is(one.Name))),
            .. While.Select(one => new MotionStep(one.Name, Goes, animator => !animator.Is(one.Name))),
        ]),
        new("Carrying Layer", [new("Carrying", new Motion(static (_, _) => Clips.Carry(0.2f)))], []) { Part = Pose.LowerBody.., Weight = 0 },
        new("Leg Layer", [new("Legs", new Motion(Going))], []) { Part = ..Pose.LowerBody, Weight = 0 },
    ];

    private static Pose Going(Animator animator, float time)
    {
        var wants = MathF.Max(animator.GetFloat("Speed"), animator.GetFloat("Velocity"));
        var pace = MathF.Max(animator.Pace, 0.3f);
        var goes = MathF.Max(Gait.Share(animator.Pace, 0.05f, 0.5f), animator.Is("IsMoving") ? MathF.Min(wants, 0.5f) : 0); // leans into a wall
        return Pose.Mix(Clips.Idle.At(animator.Age), Gait.Move(((PersonSkeleton)animator.Skeleton).Phase, pace), goes);
    }

    private static Pose Riding(Animator animator, float time) => Gait.Ride(((PersonSkeleton)animator.Skeleton).Phase, animator.Pace);

    /// <summary>From the right and from the left, as the number of the attack wants it.</summary>
    private static Pose Stroke(Animator animator, float time) => animator.GetInteger("AttackNumber") % 2 == 0 ? Clips.Swing.At(time) : Clips.Swing.At(time).Mirrored;

    /// <summary>The arms work while the legs walk on.</summary>
    private static Pose WithLegs(Animator animator, Pose work) =>
        animator.Pace < 0.1f ? work : Pose.Mix(work, Gait.Move(((PersonSkeleton)animator.Skeleton).Phase, MathF.Max(animator.Pace, 0.3f)), Gait.Share(animator.Pace, 0.1f, 0.8f), 0);
}
