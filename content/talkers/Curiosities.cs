using Content.Scenes;
using Content.Tables;

namespace Content.Talkers;

/// <summary>Things that look as if they did something, and do not, or not yet. The rider says what there is to know about them.</summary>
internal static class Curiosities
{
    private const float WithinReach = 2.6f; // metres

    public static void Give(PieceRoles roles)
    {
        Say("hat_and_letter", "Grandma's hat. It stays where she left it.", "The letter says: \"Put the kettle on.\"");
        Say("forest_cart", "The cart is ready. I only press \"Forest\".");
        Say("red_carpet", "It waits for somebody famous.");
        Say("telescope", "No stars by day. But what a view!");
        SayUntil("breakItems_richard_house", "garden_gate", "Locked. Somebody must have the key.");
        SayUntil("loadLevel_Garden", "garden_cart", "Not yet. The road is still blocked.");
        roles.Give(["gate_leaf"], static (leaf, one) =>
        {
            if (leaf is not { Place.Name: "", During.Until: not int.MaxValue and var opener }) return;
            AddRemark(one, () => one.World.Find<TaskLoader>()?.ObjectiveIndex < opener - 1 ? "This gate opens another day." : null);
        });

        void Say(string piece, params string[] words) => roles.Give([piece], one => AddRemark(one, () => words[one.World.LookChance.Next(words.Length)]));

        void SayUntil(string mission, string piece, string words)
        {
            var id = MissionTable.Named(mission).Id;
            roles.Give([piece], one => AddRemark(one, () => one.Container.Get<ITaskService>().ContainsTask(id) ? null : words));
        }
    }

    private static void AddRemark(SceneObject one, Func<string?> words) => one.Add(new Remark(WithinReach, words));
}
