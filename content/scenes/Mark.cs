using Content.Tables;

namespace Content.Scenes;

/// <summary>An area on the ground, what is handed over there, and the missions that happen in it. A zone and a door are not painted.</summary>
public sealed record Mark(string Kind, Place Place, float X, float Z, During During, string What, Mission[] Missions)
{
    public static readonly string[] Kinds = ["pay", "take", "drop", "stand", "zone", "door"]; // the painted ones in the order of GroundSign

    public bool Painted => Array.IndexOf(Kinds, Kind) < 4;
    public float Size => Kind == "pay" ? 2 : 1.7f;
    public Vector2 At => new(X, Z);
    public GroundSign Sign => (GroundSign)Array.IndexOf(Kinds, Kind);
}
