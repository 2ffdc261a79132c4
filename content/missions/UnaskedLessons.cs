using Content.Tables;

namespace Content.Missions;

/// <summary>
/// Lessons that belong to no mission. Each comes when what it teaches is new and the player pauses before it. One that lights a button beside the
/// world, be it of a mission, holds nobody: whatever he does next does what it always does. With that it goes, and comes back once. Who has found out
/// by himself needs none.
/// </summary>
internal sealed class UnaskedLessons : Component, IFrameStep
{
    private const float Hesitation = 3; // seconds
    private const int StaysNew = 20; // missions
    private const string Gifts = "chain_main";

    private readonly TutorialScenario _shopButton = Only("tut_shop_button"), _ride = Only("tut_ride"), _mapButton = Only("tut_global_map");
    private readonly TutorialScenario _taskButton = Only("tut_task_button"), _forestButton = Only("tut_forest_button"), _list = Only("tut_stables_button");
    private readonly TutorialScenario _getOff = Only("tut_dismount");
    private readonly TutorialScenario[] _gift = Lessons.Find("tut_shop_gifts")!, _journey = Lessons.Find("tut_map_travel")!;
    private ITutorialRunner _runner = null!;
    private ITutorialService _had = null!;
    private ITaskService _missions = null!;
    private ILevelsService _levels = null!;
    private IHud _hud = null!;
    private IShopUI _shop = null!;
    private IUIShopPopupChainOffer _gifts = null!;
    private IGlobalMapUI _map = null!;
    private IStablesUI _stables = null!;
    private QuietMoment _quiet = null!;
    private SimpleInput _steering = null!;
    private IUIChainService _screens = null!;
    private RiderAtWork _rider = null!;
    private TutorialScenario? _due, _taught;
    private float _hesitated;
    private double _taughtAt = double.NegativeInfinity;

    /// <summary>One at a time: what a mission teaches is not led on to something else.</summary>
    private bool HasMissionLesson => World.Find<TaskLoader>()?.CurrentTask?.Objective is { UseTutorial: true };

    void IFrameStep.FrameStep(float seconds)
    {
        if (_runner.IsTeaching && World.Clock.RealTime - _taughtAt < KeyFrame.Sight && HasActed()) _runner.GiveUp(); // he was about to do that
        if (_runner.IsHinting && (_steering.IsPushed || HasActed() || !_screens.IsRunningInBackground)) _runner.Skip();
        var isFree = !_runner.IsTeaching && !HasMissionLesson;
        var due = isFree ? FindInScreen() : null;
        _hesitated = due != null && due == _due && !HasActed() ? _hesitated + seconds : 0;
        _due = due;
        if (_hesitated > Hesitation) Teach(due!);
        else if (isFree && _had.IsPutOff(_getOff) && _rider.HasArrived) Teach(_getOff);
        else if (isFree && FindOnHud() is { } hint && _quiet.TryTake()) Teach(hint);
    }

    protected override void OnCreated()
    {
        _shop.OnShow += _ => Learn(_shopButton);
        _gifts.OnShow += _ => Learn(_gift[0]);
        _gifts.OnRewardClaimed += _ => Learn(_gift);
        _map.OnShow += _ => Learn(_mapButton); // whoever travels by it needs no mission to show him where it is
        _map.OnGoButtonClicked += () => Learn(_journey);
        _stables.EquipButton.OnClicked += () => Learn(_ride);
        _hud.TaskUI.OnShowTaskClicked += () => FindOut(_taskButton);
        _hud.ForestButton.OnClicked += () => FindOut(_forestButton);
        _hud.StablesCollectionButton.OnClicked += () => FindOut(_list);
        _hud.DismountButton.OnClicked += () => FindOut(_getOff);
    }

    protected override void OnStarted()
    {
        LetGrowOld("Shop", _shopButton);
        LetGrowOld("Gifts", _gift);
        LetGrowOld("Map", _journey);
        LetGrowOld("Stables", _ride);
    }

    [Inject]
    private void Construct(
        ITutorialRunner runner,
        ITutorialService had,
        ITaskService missions,
        ILevelsService levels,
        IHud hud,
        IShopUI shop,
        IUIShopPopupChainOffer gifts,
        IGlobalMapUI map,
        IStablesUI stables,
        QuietMoment quiet,
        SimpleInput steering,
        IUIChainService screens,
        IPlayer player,
        IToolService tools)
    {
        _rider = new(World, player, tools);
        (_runner, _had, _missions, _levels, _quiet, _steering, _screens) = (runner, had, missions, levels, quiet, steering, screens);
        (_hud, _shop, _gifts, _map, _stables) = (hud, shop, gifts, map, stables);
    }

    private static TutorialScenario Only(string name) => Lessons.Find(name)!.Single();

    /// <summary>Who only moves the pointer still looks for what to do.</summary>
    private bool HasActed()
    {
        for (var i = 0; i < World.Input.Events.Count; i++)
            if (World.Input.Events[i] is { Kind: not InputKind.PointerMoved } one && !(_runner.IsHinting && IsForHint(one))) return true;
        return false;
    }

    /// <summary>Enter presses what is lit, and nothing else, once the hint has been seen. So may a finger that is lifted again.</summary>
    private static bool IsForHint(InputEvent one) => one is { Key: Key.Enter } or { Kind: InputKind.PointerDown };

    /// <summary>Whoever has played on for long without it does not need it.</summary>
    private void LetGrowOld(string button, params TutorialScenario[] lessons)
    {
        var opener = MissionTable.Giving(GiftKind.Button, button);
        if (_missions.ContainsTask(RecordKeys.Story, MissionTable.All[opener.Number + StaysNew].Id)) Learn(lessons);
    }

    private void Teach(TutorialScenario lesson)
    {
        _hesitated = 0;
        if (lesson is HighlightTutorialScenario lit) lit.UnmaskSettings = lit.UnmaskSettings with { Leave = PutOff, LetsThrough = KeyFrame.Sight };
        _taught = lesson;
        _taughtAt = World.Clock.RealTime;
        _runner.RunScenario(lesson, null);
    }

    /// <summary>What lies uppermost comes first.</summary>
    private TutorialScenario? FindInScreen()
    {
        if (_gifts.IsDisplaying) return New(_gift[1]);
        if (_shop.IsDisplaying) return _shop.FindUnit(Gifts) is { Object.IsActive: true } ? New(_gift[0]) : null;
        if (_map.IsDisplaying) return _map.GoButtonTutorialTarget.Active ? New(_journey[1]) : IsAway ? New(_journey[0]) : null;
        return _stables is { IsDisplaying: true, ShowsNewMount: true } ? New(_ride) : null;
    }

    /// <summary>What he has put off, and the shop, which no mission explains.</summary>
    private TutorialScenario? FindOnHud()
    {
        if (_had.IsPutOff(_taskButton)) return _taskButton;
        if (_had.IsPutOff(_forestButton) && _hud.ForestButton.Object.IsActive) return _forestButton;
        if (_had.IsPutOff(_list) && _hud.StablesCollectionButton.Object.IsActive) return _list;
        if (_had.IsPutOff(_mapButton) && _hud.GlobalMapButton.Object.IsActive) return _mapButton;
        return _hud.ShopButton.Object.IsActive ? New(_shopButton) : null;
    }

    /// <summary>The lesson of the map shows the way home.</summary>
    private bool IsAway => _levels.ActiveScene != nameof(LevelEnum.Ranch);

    private TutorialScenario? New(TutorialScenario lesson) => _had.IsCompletedScenario(lesson) ? null : lesson;

    private void PutOff()
    {
        var lesson = _taught!;
        if (lesson.IsHint)
        {
            _runner.Skip();
            return;
        }
        _runner.GiveUp();
        _taught = null;
        Learn(_gift.Contains(lesson) ? _gift : _journey.Contains(lesson) ? _journey : [lesson]);
    }

    /// <summary>Before its mission he may press it without having seen what it is for.</summary>
    private void FindOut(TutorialScenario hint)
    {
        if (_had.IsPutOff(hint)) Learn(hint);
    }

    private void Learn(params TutorialScenario[] lessons)
    {
        foreach (var lesson in lessons)
            if (New(lesson) != null) _had.CompleteScenario(lesson);
    }
}
