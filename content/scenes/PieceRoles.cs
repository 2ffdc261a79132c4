using Content.Art.Pieces;
using Content.Templates;

namespace Content.Scenes;

/// <summary>What the things of certain pieces do beyond standing there. It comes and goes with each thing.</summary>
internal sealed class PieceRoles(PieceArt pieces)
{
    private readonly Dictionary<string, Action<Thing, SceneObject>> _roles = [];

    /// <summary>A piece may have several roles. One that the kit lacks is a mistake, so that no role is lost when a piece is renamed.</summary>
    public void Give(ReadOnlySpan<string> names, Action<Thing, SceneObject> role)
    {
        foreach (var name in names)
        {
            if (!pieces.Has(name)) throw new ArgumentException($"There is no piece \"{name}\" to give a role to.");
            _roles[name] = _roles.GetValueOrDefault(name) + role;
        }
    }

    public void Give(ReadOnlySpan<string> names, Action<SceneObject> role) => Give(names, (_, one) => role(one));

    /// <summary>An effect goes on at that spot of each.</summary>
    public void Show(ReadOnlySpan<string> names, ParticleLook look, Vector3 at) =>
        Give(names, one => one.AddChild("Effect", at).Add(new ParticleEmitter(look)));

    /// <summary>Steam rises at that spot of each, thick enough to hide somebody.</summary>
    public void Steam(ReadOnlySpan<string> names, ParticleLook look, Vector3 at) =>
        Give(names, one => one.AddChild("Effect", at).With(new ParticleEmitter(look), new ShySteam()));

    public void Furnish(Thing thing, SceneObject one) => _roles.GetValueOrDefault(thing.Piece)?.Invoke(thing, one);
}
