using Content.Tables;

namespace Content.Scenes;

/// <summary>One piece of the kit that stands somewhere; <paramref name="Mission"/> is the one in which the player clears it away.</summary>
public sealed record Thing(string Piece, float X, float Z, float Yaw, float Scale, During During, Place? Place = null, Mission? Mission = null)
{
    public Vector2 At => new(X, Z);
}
