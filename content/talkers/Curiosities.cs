using Content.Scenes;

namespace Content.Talkers;

/// <summary>Things that look as if one could take them. The rider says why he leaves them where they are.</summary>
internal static class Keepsakes
{
    private const float WithinReach = 2; // metres

    public static void Give(PieceRoles roles)
    {
        Say("hat_and_letter", "Grandma's hat. It stays where she left it.", "The letter says: \"Put the kettle on.\"");

        void Say(string piece, params string[] words) =>
            roles.Give([piece], one => one.Add(new Remark(WithinReach, () => words[one.World.LookChance.Next(words.Length)])));
    }
}
