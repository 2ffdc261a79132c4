using Content.Scenes;
using Content.Tables;

namespace Content.Talkers;

/// <summary>Things that look as if they did something, and do not, or not yet. The rider says what there is to know about them.</summary>
internal static class Curiosities
{
    private const float WithinReach = 2.6f; // metres
    private const int Soon = 8; // missions: of a gate that is about to open he only speaks if he tries to get through
    private const string Locked = "Locked. Somebody must have the key.";

    public static void Give(PieceRoles roles)
    {
        Say("hat_and_letter", "Grandma's hat. It stays where she left it.", "The letter says: \"Put the kettle on.\"");
        Say("forest_cart", "The cart is ready. \"Forest\" takes me there.");
        Say("telescope", "No stars by day. But what a view!");
        roles.Give(["red_carpet"], static one => AddRemark(one, () => IsFamousGuestHere(one) ? null : "It waits for somebody famous."));
        roles.Give(["garden_cart"], static one => AddRemark(one, () => IsGardenFound(one) ? null : "Not yet. The road is still blocked."));
        roles.Give(["gate_leaf", "town_gate"], static (leaf, one) =>
        {
            if (ReasonOf(leaf, one) is { } reason) AddRemark(one, reason, isBarrier: true);
        });

        void Say(string piece, params string[] words) => roles.Give([piece], one => AddRemark(one, () => one.Container.Get<Sayings>().Choose(words)));
    }

    /// <summary>Why a gate is shut. One that stands open needs no words, nor does one whose place has a mission of its own.</summary>
    private static Func<string?>? ReasonOf(Thing leaf, SceneObject one) => leaf switch
    {
        { Place.Name: "town_road" } => static () => "To town? Not today. I am needed here.",
        { Place.Name: "garden_road" } => () => IsGardenFound(one) ? "The coach knows a better way." : "Locked from the other side. Where does it lead?",
        { Place.Name: "Garden", During.Until: not int.MaxValue } => static () => Locked,
        { Place.Name: "", During.Until: not int.MaxValue and var opener } =>
            () => one.World.Find<TaskLoader>()?.ObjectiveIndex < opener - Soon ? "A way opens here another day." : null,
        _ => null,
    };

    private static bool IsFamousGuestHere(SceneObject one) => one.World.Find<HorseActor>(static guest => guest.IsReward) != null;

    private static bool IsGardenFound(SceneObject one) => one.Container.Get<ITaskService>().ContainsTask(MissionTable.Named("loadLevel_Garden").Id);

    /// <summary>Who stands on a mark has come for that, and not for what is beside it.</summary>
    private static void AddRemark(SceneObject one, Func<string?> words, bool isBarrier = false) =>
        one.Add(new Remark(WithinReach, () => one.World.Find<Player>() is { IsAtWork: true } ? null : words())
        {
            IsAboutBarrier = isBarrier,
            IfPushed = isBarrier ? () => words() ?? "A way opens here soon!" : null,
        });
}
