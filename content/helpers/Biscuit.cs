using Content.Horses;
using Content.Interface;
using Content.Tables;
using Content.Templates;

namespace Content.Helpers;

/// <summary>The pony who collects coins.</summary>
internal static class Biscuit
{
    public const string Paddock = "pony_manager";
    private const string Meeting = "interactableArea_take_pony_manager";
    private const float Size = 0.72f, Pace = 4.5f, OverHead = 2.3f;
    private const float Berth = 0.55f; // metres, like any horse: who is led past others like a person sweeps his nose through them

    /// <summary>Whether he has come.</summary>
    public static string Record => RecordKeys.Builder(LevelEnum.Ranch, Paddock);

    /// <param name="home">Where he appears, and waits while no coins lie about.</param>
    /// <param name="container">The scene's.</param>
    public static IncomeCollectorAssistantFactory Factory(SceneObject home, Container container) => home.Add(new IncomeCollectorAssistantFactory
    {
        AssistantWorldHolder = home,
        AssistantsData = [new() { Type = AssistantData.AssistantType.Basic, Template = Make(container.Get<HorseTemplates>(), container.Get<HorseStyles>()) }],
    });

    /// <summary>What he has collected so far, for whoever asks for him.</summary>
    private static SceneObject Sum(SceneObject one)
    {
        var sum = Tree.Label("", Theme.Body);
        var plate = Tree.Box(sum).Pad(26, 12, 26, 14).OnPlate().Named("collected_so_far");
        plate.Add(new PonyCollectedMoneyText { Text = sum.Get<Text>(), Format = $"{{0}} {Icon.Coin.Inline} so far" });
        return Floating.Over(one, "Sum", OverHead).Holding(plate).Off();
    }

    private static Template Make(HorseTemplates horses, HorseStyles styles) => new("Biscuit", one =>
    {
        var pony = one.AddChild("Pony");
        pony.LocalScale = new(Size);
        var (animator, _) = horses.AddFigure(pony);
        pony.Add(new ShownHorse(styles.Biscuit));
        one.Add(new IncomeCollectorAssistantStateMachineInstaller());
        one.Add(new IncomeCollectorAssistant());
        one.Add(new BiscuitsHello(MissionTable.Named(Meeting).Id));
        one.Add(new BiscuitsSum(Sum(one)));
        one.Add(new RidingHorseAnimatorController { Animator = animator });
        one.Add(new Walker { Speed = Pace, Acceleration = 7, Radius = Berth });
        one.Add(new NavMeshNavigator { StoppingDistance = 0.3f, StopRotationDistance = 0.5f, RotationSpeed = 360 });
        Touchable.Add(one, InteractionEntityType.CollectAssistant, radius: 0.5f, height: 1.5f);
    });
}
