/*
 * Builds the motion graph of people: states that yield a Pose, and steps that lead between them
 * when a cue holds or a clip ends. Layers is put together from Once, While and Trades, so a row in
 * one of these brings its state, cue and steps with it. Where a pose depends on riding or pace, a
 * Motion wraps a function that reads the animator's cues and the Phase moved on by
 * PersonSkeleton.Advance, then mixes clip and gait.
 */
using System.Runtime.InteropServices;

namespace Content.Art.People;

/// <summary>What people do, and what leads from one to the next. Everybody knows everything; who sets which parameter is the game's affair.</summary>
public static class PersonMoves
{
    /// <summary>A pose that depends on how the person gets on.</summary>
    private sealed class Motion(Func<Animator, float, Pose> pose, Clip? clip = null) : Engine.Motion
    {
        /// <summary>
        /// Without a clip this is 60 and the motion loops. Going, Riding and Clips.Carry(0.2f),
        /// used that way, take no notice of time, so the wrap never shows.
        /// </summary>
        public override float Length => clip?.Length ?? 60;

        public override bool Loops => clip?.Loops ?? true;

        /// <summary>
        /// Writes the whole Pose in place. The span must hold at least PersonSkeleton.PoseLength
        /// floats; with fewer the cast yields no element and the index throws.
        /// </summary>
        public override void Sample(Animator animator, float time, Span<float> numbers) => MemoryMarshal.Cast<float, Pose>(numbers)[0] = pose(animator, time);

        /// <summary>
        /// Events, length and looping come from this clip even while pose draws another: a rider's
        /// Clips.Scold runs for the length of Clips.Angry and passes that clip's events.
        /// </summary>
        public override void Pass(Animator animator, float from, float to) => clip?.Pass(animator, from, to);
    }

    /// <summary>The state of who stands or walks, and does nothing else.</summary>
    public const string Goes = "Going";

    /// <summary>The one of <see cref="Layers"/> that holds the arms out for a load.</summary>
    public const int CarryingLayer = 1;

    private const string Rides = "Riding", Sits = "Sitting", Swings = "Swinging", Breaks = "Breaking";

    /// <summary>These are also done from the saddle.</summary>
    private const string Stamps = nameof(Cues.Angry), Looks = nameof(Cues.Looking), Waves = nameof(Cues.Waving), Beams = nameof(Cues.Beaming);

    /// <summary>
    /// Name is both the state and the cue that holds it. A row becomes a state in While, and Layers
    /// adds steps to it from Rides and back.
    /// </summary>
    private static readonly (string Name, Clip Work, Clip InSaddle)[] Trades =
    [
        (nameof(Cues.Pumping), Clips.Pump, Clips.PumpFromSaddle),
        (nameof(Cues.Brushing), Clips.Brush, Clips.BrushFromSaddle),
        (nameof(Cues.Hammering), Clips.Hammer, Clips.HammerFromSaddle),
    ];

    /// <summary>
    /// A name here is also the cue that Layers takes to enter the state, in a step without a source
    /// state. At its end each has an unconditional step to Goes.
    /// </summary>
    private static readonly MotionState[] Once =
    [
        new(nameof(Cues.GetOnHorse), Clips.GetOn),
        new(nameof(Cues.GetOffHorse), Clips.GetOff),
        new(Stamps, new Motion((animator, time) => WithLegs(animator, Shown(animator, time, Clips.Angry, Clips.Scold)), Clips.Angry)),
        new(Looks, new Motion((animator, time) => WithLegs(animator, Clips.LookAround.At(time)), Clips.LookAround)),
        new(nameof(Cues.Dissatisfied), Clips.Dissatisfied),
        new(nameof(Cues.GetNotebook), Clips.TakeNotes),
        new(nameof(Cues.FallTrigger), Clips.Fall),
        new(nameof(Cues.Clapping), Clips.Applause),
        new(nameof(Cues.Show), new Clip(5 * Clips.Wave.Length, false, Clips.Wave.At, new ClipEvent(0.9f, "Activate"))), // on a stage
        new(Beams, new Motion((animator, time) => WithLegs(animator, Clips.Beam.At(time)), Clips.Beam)),
        new(nameof(Cues.GetOffHorseRight), Clips.GetOffRight),
    ];

    /// <summary>These go on for as long as their parameter is set.</summary>
    private static readonly MotionState[] While =
    [
        new(Waves, new Motion((animator, time) => WithLegs(animator, Shown(animator, time, Clips.Wave, Clips.Hail)), Clips.Wave)),
        .. Trades.Select(static trade => new MotionState(trade.Name, new Motion((animator, time) => At(animator, time, trade.Work, trade.InSaddle), trade.Work))),
        new(nameof(Cues.Kneeling), Clips.StrokeFoal),
        new(nameof(Cues.Dancing), Clips.Dance),
        new(nameof(Cues.Strumming), Clips.Strum),
        new(nameof(Cues.Fishing), Clips.Fish),
        new(nameof(Cues.Applauding), Clips.Clap),
    ];

    /// <summary>
    /// Must stay below Once, While and Trades: static fields are initialized in the order of the
    /// text, and above them it would read null and throw. Among the steps, those for a rider stand
    /// before the general ones spread from Once and While. GetOnHorse, for instance, has two
    /// unconditional steps at its end, to Sits and to Goes, and only their order tells them apart.
    /// </summary>
    public static readonly MotionLayer[] Layers =
    [
        new("Base",
        [
            new(Goes, new Motion(Going)), new(Rides, new Motion(Riding)), new(Sits, new Motion(Riding)), new("StandUp", Clips.StandUp),
            new(Swings, new Motion(Stroke, Clips.Swing)), new(Breaks, Clips.Hit), .. Once, .. While,
        ],
        [
            .. Once.Select(one => new MotionStep(null, one.Name, animator => animator.Take(new(one.Name)))),
            new(null, Goes, static animator => animator.Take(Cues.Leave)),
            new(nameof(Cues.GetOnHorse), Sits, AtEnd: true), // until the game says that the ride begins
            new(Sits, Rides, static animator => animator.Is(Cues.IsRiding), 0),
            new(Sits, Goes, static animator => animator.Is(Cues.IsMoving)),
            new(Goes, Rides, static animator => animator.Is(Cues.IsRiding)),
            new(Rides, Goes, static animator => !animator.Is(Cues.IsRiding)),
            new(Rides, Waves, static animator => animator.Is(Cues.Waving)),
            new(Waves, Rides, static animator => animator.Is(Cues.IsRiding) && !animator.Is(Cues.Waving)),
            .. Trades.Select(static trade => new MotionStep(Rides, trade.Name, animator => animator.Is(new(trade.Name)))),
            .. Trades.Select(static trade => new MotionStep(trade.Name, Rides, animator => animator.Is(Cues.IsRiding) && !animator.Is(new(trade.Name)))),
            new(Stamps, Rides, static animator => animator.Is(Cues.IsRiding), AtEnd: true),
            new(Looks, Rides, static animator => animator.Is(Cues.IsRiding), AtEnd: true),
            new(Beams, Rides, static animator => animator.Is(Cues.IsRiding), AtEnd: true),
            new(nameof(Cues.FallTrigger), "StandUp", AtEnd: true),
            new("StandUp", Goes, AtEnd: true),
            new(Goes, Swings, static animator => animator.Is(Cues.IsAttacking), 0.1f),
            new(Rides, Swings, static animator => animator.Is(Cues.IsAttacking), 0.1f),
            new(Swings, Rides, static animator => animator.Is(Cues.IsRiding) && !animator.Is(Cues.IsAttacking)),
            new(Swings, Goes, static animator => !animator.Is(Cues.IsAttacking)),
            new(Goes, Breaks, static animator => animator.Is(Cues.IsBreaking)),
            new(Breaks, Goes, static animator => !animator.Is(Cues.IsBreaking)),
            .. Once.Select(one => new MotionStep(one.Name, Goes, AtEnd: true)),
            .. While.Select(one => new MotionStep(Goes, one.Name, animator => animator.Is(new(one.Name)))),
            .. While.Select(one => new MotionStep(one.Name, Goes, animator => !animator.Is(new(one.Name)))),
        ])
        {
            Cues =
            [
                Cues.Speed, Cues.Velocity, Cues.IsMoving, Cues.IsRiding, Cues.IsAttacking, Cues.AttackNumber, Cues.IsBreaking, Cues.Leave,
                .. Once.Concat(While).Select(static one => new Cue(one.Name)),
            ],
        },
        new("Carrying Layer", [new("Carrying", new Motion(static (_, _) => Clips.Carry(0.2f)))], []) { Part = Pose.LowerBody.., Weight = 0 },
        new("Leg Layer", [new("Legs", new Motion(Going))], []) { Part = ..Pose.LowerBody, Weight = 0 },
    ];

    /// <summary>
    /// Reads Age and Phase instead of time, so entering the state afresh does not restart the
    /// stride, and the Base and Leg layers show the same legs.
    /// </summary>
    private static Pose Going(Animator animator, float time)
    {
        var wants = MathF.Max(animator.GetFloat(Cues.Speed), animator.GetFloat(Cues.Velocity));
        var pace = MathF.Max(animator.Pace, 0.3f);
        // The greater of measured pace and the wish to move decides how much of the walk shows.
        // With IsMoving set, Speed 2 and Pace 0, the second term is min(2, 0.5) = 0.5, so at least
        // half the walk is mixed in.
        var goes = MathF.Max(Gait.Share(animator.Pace, 0.05f, 0.5f), animator.Is(Cues.IsMoving) ? MathF.Min(wants, 0.5f) : 0); // leans into a wall
        return Pose.Mix(Clips.Idle.At(animator.Age), Gait.Move(((PersonSkeleton)animator.Skeleton).Phase, pace), goes);
    }

    /// <summary>
    /// Phase runs two rounds a second while IsRiding is set, whatever the pace. Since time is
    /// unused, WithLegs can pass 0.
    /// </summary>
    private static Pose Riding(Animator animator, float time) => Gait.Ride(((PersonSkeleton)animator.Skeleton).Phase, animator.Pace);

    /// <summary>From the right and from the left, as the number of the attack wants it.</summary>
    private static Pose Stroke(Animator animator, float time)
    {
        if (animator.Is(Cues.IsRiding)) return At(animator, time, Clips.Swing, Clips.SwingFromSaddle);
        // Even numbers swing as the clip was made, odd ones mirrored: 2 as made, 3 mirrored.
        return WithLegs(animator, animator.GetInteger(Cues.AttackNumber) % 2 == 0 ? Clips.Swing.At(time) : Clips.Swing.At(time).Mirrored);
    }

    /// <summary>A horse hides half of who sits on it. So he turns to the side from which the player looks, the south.</summary>
    private static Pose Shown(Animator animator, float time, Clip onFoot, Clip fromSaddle)
    {
        if (!animator.Is(Cues.IsRiding)) return onFoot.At(time);
        var pose = fromSaddle.At(time);
        // The z part of his own x axis, 0 when he faces along z. The band from -0.2 to 0.2 blends
        // both sides, so that the arms do not jump as the horse turns.
        var north = Vector3.Transform(Vector3.UnitX, animator.Object.Rotation).Z; // his right hand is on the other side
        return Pose.Mix(pose, pose.Mirrored, Gait.Share(north, -0.2f, 0.2f));
    }

    /// <summary>From the saddle he leans over to what he works at.</summary>
    private static Pose At(Animator animator, float time, Clip onFoot, Clip inSaddle)
    {
        if (!animator.Is(Cues.IsRiding)) return WithLegs(animator, onFoot.At(time));
        var pose = inSaddle.At(time);
        var toward = animator.Object.ToLocal(animator.LookTarget);
        // 0 is straight ahead along +z, and +x is positive: a target at x = 1, z = 1 gives about
        // 0.785 before the clamp.
        var yaw = Math.Clamp(MathF.Atan2(toward.X, toward.Z), -Clips.Twist, Clips.Twist);
        // LookWeight 0 leaves the clip as it is. WithLegs then takes hips and legs from Riding, so
        // the twist does not move his seat.
        return WithLegs(animator, pose with { Bend = pose.Bend with { Y = pose.Bend.Y + yaw * animator.LookWeight } });
    }

    /// <summary>The arms work while the legs walk on, or hold on to a horse.</summary>
    private static Pose WithLegs(Animator animator, Pose work) =>
        animator.Is(Cues.IsRiding) ? Pose.Mix(work, Riding(animator, 0), 1, 0)
        : animator.Pace < 0.1f ? work
        : Pose.Mix(work, Gait.Move(((PersonSkeleton)animator.Skeleton).Phase, MathF.Max(animator.Pace, 0.3f)), Gait.Share(animator.Pace, 0.1f, 0.8f), 0);
}
