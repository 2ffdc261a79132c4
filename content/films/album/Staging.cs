/*
 * Turns the chained calls of a page into objects in the set. Each call adds its offset to the
 * middle, has Filming put the thing there, and returns this same object, so that the next call
 * works on the same picture.
 */
using Content.Art;
using Content.Horses;

namespace Content.Films;

/// <summary>Puts up who and what is in a picture. All places are measured from its middle, in metres.</summary>
internal sealed class Staging(Container game, SceneObject set, Vector3 middle)
{
    private readonly Kit _kit = game.Get<Studio>().Kit;

    public Staging Person(string name, float x, float z, float yaw, Cue gesture, bool isLasting = false)
    {
        var one = Put(_kit.People.Template(name), x, 0, z, yaw).Get<Animator>();
        // A bool holds until it is cleared, a trigger plays once, so the cue must be a parameter
        // of the matching kind.
        if (isLasting) one.SetBool(gesture, true);
        else one.SetTrigger(gesture);
        return this;
    }

    public Staging Horse(Func<HorseStyles, HorseStyleData> look, float x, float z, float yaw, Cue? does = null, GrownStage age = GrownStage.Adult)
    {
        var horse = Filming.PutHorse(game, set, look(game.Get<HorseStyles>()), middle + new Vector3(x, 0, z), yaw, age);
        if (does is { } cue) horse.SetTrigger(cue);
        return this;
    }

    public Staging Piece(string name, float x, float z, float yaw = 180, float y = 0)
    {
        Put(_kit.Pieces.Template(name), x, y, z, yaw);
        return this;
    }

    public Staging Effect(string name, float x, float y, float z)
    {
        Put(_kit.Effects[name], x, y, z, 0);
        return this;
    }

    /// <summary>
    /// With the middle at (-2, 0, 1), hearts at (-0.4, 1.2, -0.6) land at (-2.4, 1.2, 0.4).
    /// </summary>
    private SceneObject Put(Template template, float x, float y, float z, float yaw) => Filming.Put(set, template, middle + new Vector3(x, y, z), yaw);
}
