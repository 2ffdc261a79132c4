/*
 * Puts together what is shown over the world during play: level, mission, purse, timers and
 * buttons. Make builds each part, arranges them in columns and rows, and hangs them at the
 * window's edges under one common element. After that it adds HudEdges and Hud, which get the
 * finished parts and the components found in them. That order matters, since some of the lists are
 * gathered by searching through what already hangs in the HUD. Opened ties a button to the mission
 * that gives it.
 */
using Content.Interface;
using Content.Missions;
using Content.Sounds;
using Content.Tables;
using static Content.Interface.Parts;
using static Content.Interface.Theme;
using static Engine.Tree;

namespace Content.Screens;

/// <summary>What lies around the world while playing. The corners at the top stay free, and so does the lower left for the stick.</summary>
public static class HudScreen
{
    private const float BelowLevel = 126, BelowMission = 300; // the middle of the upper edge stays free: that is where one is heading
    private const float BelowSettings = 200; // and so do the sides at the rider's height

    public static Template Make(Story story, GameSounds sounds) => Screen.Make("HUD", hud =>
    {
        hud.Add(new QAHideCanvasContent());
        var level = LevelPlate.Build(sounds);
        var mission = MissionPanel.Build();
        var purse = Purses.OfHud();
        var settings = IconButton(Icon.Settings, 76, Cream).Named("settings").With(new SettingsButtonUI(), new Shortcut(Key.Escape) { IsPatient = true });
        var boost = HudTimers.Boost();
        var vip = HudTimers.Vip();
        var regrowth = HudTimers.Regrowth();
        var shop = HudButtons.Shop();
        var stables = HudButtons.Stables();
        var map = HudButtons.Map();
        var pony = HudButtons.Pony();
        var forest = HudButtons.Forest();
        var zoom = HudButtons.Zoom();
        var horse = HudButtons.Horse();
        var missionPlace = Box(mission).Named("MissionPlace");
        var topRight = Column(Near, purse, settings).Aligned(1);
        var left = Column(Near, boost, vip, regrowth, HudTimers.Tokens()).Aligned(0);
        // The pony's button is not wrapped in Opened, and neither are zoom and horse in the corner
        // below; no mission from the table gates them here.
        var right = Column(Near, Opened(shop, story, "Shop"), Opened(stables, story, "Stables"), Opened(map, story, "Map"), pony);
        var corner = Row(Near, Opened(forest, story, "Forest"), zoom, horse).Aligned(1);
        // Everything hangs under "Parts", so ClearsForCloseUps has one element to deal with.
        // Offsets count from the anchor to the right and downwards, so what is anchored at the
        // right or at the bottom needs negative ones to stay inside the window.
        hud.Add(Box().Named("Parts").Full().With(new ClearsForCloseUps())).Holding(
            left.At(0, 0, Corner, BelowMission).Comes(Motions.FromLeft, 0.3f),
            right.At(1, 0, -Margin, BelowSettings).Comes(Motions.FromRight, 0.3f),
            corner.At(1, 1, -Margin, -34).Comes(Motions.Rise, 0.4f),
            missionPlace.At(0, 0, Corner, BelowLevel).Comes(Motions.FromLeft, 0.1f),
            level.At(0, 0, Corner, 22).Comes(Motions.Drop),
            topRight.At(1, 0, -Corner, 22).Comes(Motions.Drop, 0.2f));
        var task = mission.Get<TaskUI>();
        // The mission is handed over in pieces instead of as one panel. LedAside must exist
        // somewhere below it, or building the HUD fails with a null reference.
        SceneObject[] missionParts = [task.ShowTaskButton.Object, task.NumberTag, mission.FindBelow<LedAside>()!.Object];
        hud.Add(new HudEdges([level, .. missionParts, purse, settings, left, right, pony.Child(PonyButton.RoomForSum)!, corner]));
        // Must come after the parts are hung, because the searches through the HUD would otherwise
        // miss their buttons and gates. The mission's own button is left out of Buttons. A new
        // gated button gets into Initializables by itself, but the controllers of regrowth and
        // pony are named one by one.
        hud.Add(new Hud
        {
            Settings = ScreenOrder.Hud,
            TaskUI = task,
            ToolLevelUI = level.Get<ToolLevelUI>(),
            ResourcesUI = purse.Get<ResourcesUI>(),
            DamageTimeInUI = boost.Get<DamageTimeInUI>(),
            VipTimerInUI = vip.Get<TimerInUI>(),
            DismountButton = horse.Get<BaseButtonUI>(),
            ForestButton = forest.Get<BaseButtonUI>(),
            GlobalMapButton = map.Get<BaseButtonUI>(),
            StablesCollectionButton = stables.Get<BaseButtonUI>(),
            ShopButton = shop.Get<BaseButtonUI>(),
            Buttons = [.. hud.All<BaseButtonUI>().Except([mission.Get<BaseButtonUI>()])],
            Initializables =
            [
                .. hud.All<TaskGatedButton>(), .. hud.All<PopupLifecycleView>(), regrowth.Get<RestoreTimerController>(), pony.Get<PonyManagerButton>(),
            ],
            SidesData =
            [
                new(HudSideType.Up_Left, level),
                new(HudSideType.Up_Center, missionPlace),
                new(HudSideType.Up_Right, purse),
                new(HudSideType.Top_Right, topRight),
                new(HudSideType.Middle_Left, left),
                new(HudSideType.Middle_Right, right),
                new(HudSideType.Down_Right, corner),
            ],
        });
    });

    /// <summary>Hidden until a mission opens it.</summary>
    private static SceneObject Opened(SceneObject button, Story story, string name)
    {
        // The name has to match a button gift in the mission table: "Shop" finds the mission that
        // gives the shop, and its objective in the story becomes the condition.
        var opener = MissionTable.Giving(GiftKind.Button, name).Id;
        // The gate sits on a box around the button, so the button itself remains as it was built
        // and the HUD can still fetch its components from it.
        return Box(button).With(new TaskGatedButton { TaskObjective = story[opener] });
    }
}
