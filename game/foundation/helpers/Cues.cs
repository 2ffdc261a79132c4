/*
 * Gathers the cues in one place, so that whoever asks and whoever answers can use the same field
 * instead of writing a name twice. Each is created once, when the class is initialised, and the
 * field cannot be assigned again. The text given to a cue is the name of its own field, taken with
 * nameof, so renaming a field changes that text too. No cue is built from another, so their order
 * and grouping only serve the reader.
 */
namespace GameCore.Helpers;

/// <summary>Everything that a figure can be asked for or told. The game asks for it, and the figures in content/art answer.</summary>
public static class Cues
{
    // How they get on, and what they are like
    public static readonly Cue Speed = new(nameof(Speed));
    public static readonly Cue Velocity = new(nameof(Velocity));
    public static readonly Cue AngularVelocity = new(nameof(AngularVelocity));
    public static readonly Cue IsMoving = new(nameof(IsMoving));
    public static readonly Cue IsRiding = new(nameof(IsRiding));
    public static readonly Cue Character = new(nameof(Character));
    public static readonly Cue IdleBlend = new(nameof(IdleBlend));
    /// <summary>
    /// Passes "Look", while the gesture further down passes "Looking". They are two separate cues,
    /// and nothing here links them.
    /// </summary>
    public static readonly Cue Look = new(nameof(Look));

    // What people do at work
    public static readonly Cue IsAttacking = new(nameof(IsAttacking));
    /// <summary>
    /// A new cue needs its name in two spots, the field and the nameof. Naming another existing
    /// field there still compiles, and would give two cues the same text.
    /// </summary>
    public static readonly Cue AttackNumber = new(nameof(AttackNumber));
    public static readonly Cue IsBreaking = new(nameof(IsBreaking));
    public static readonly Cue Pumping = new(nameof(Pumping));
    public static readonly Cue Brushing = new(nameof(Brushing));
    public static readonly Cue Hammering = new(nameof(Hammering));
    public static readonly Cue Kneeling = new(nameof(Kneeling));

    // People's gestures
    public static readonly Cue Angry = new(nameof(Angry));
    public static readonly Cue Beaming = new(nameof(Beaming));
    public static readonly Cue Looking = new(nameof(Looking));
    public static readonly Cue Dissatisfied = new(nameof(Dissatisfied));
    public static readonly Cue GetNotebook = new(nameof(GetNotebook));
    public static readonly Cue Clapping = new(nameof(Clapping));
    public static readonly Cue Waving = new(nameof(Waving));
    public static readonly Cue Dancing = new(nameof(Dancing));
    public static readonly Cue Strumming = new(nameof(Strumming));
    public static readonly Cue Fishing = new(nameof(Fishing));
    public static readonly Cue Applauding = new(nameof(Applauding));
    public static readonly Cue Show = new(nameof(Show));
    public static readonly Cue Leave = new(nameof(Leave));

    // People and horses together
    public static readonly Cue GetOnHorse = new(nameof(GetOnHorse));
    public static readonly Cue GetOffHorse = new(nameof(GetOffHorse));
    /// <summary>
    /// A cue of its own beside GetOffHorse: its text is "GetOffHorseRight", and it is not a variant
    /// set on the other.
    /// </summary>
    public static readonly Cue GetOffHorseRight = new(nameof(GetOffHorseRight));
    public static readonly Cue FallTrigger = new(nameof(FallTrigger));

    // What horses do
    public static readonly Cue Gather = new(nameof(Gather));
    public static readonly Cue Jump = new(nameof(Jump));
    public static readonly Cue Pet = new(nameof(Pet));
    public static readonly Cue Greet = new(nameof(Greet));
    public static readonly Cue Drink = new(nameof(Drink));
    public static readonly Cue Eat = new(nameof(Eat));
    public static readonly Cue Refuse = new(nameof(Refuse));
    public static readonly Cue Shake = new(nameof(Shake));
    public static readonly Cue Nuzzle = new(nameof(Nuzzle));
    public static readonly Cue Wobble = new(nameof(Wobble));
    public static readonly Cue Prance = new(nameof(Prance));
    public static readonly Cue Bathe = new(nameof(Bathe));
    public static readonly Cue Sunbathe = new(nameof(Sunbathe));
    public static readonly Cue GiveHoof = new(nameof(GiveHoof));
}
