using Content.Scenes;
using Content.Tables;

namespace Content.Talkers;

/// <summary>
/// Richard waits behind the fallen trees. Once they are gone, he goes ahead of the rider to the garden's gate and unlocks it. For whoever is there
/// before him it opens all the same. He tells all on his way: nobody hears him out who rides through an open gate.
/// </summary>
/// <param name="gate">Where he stands beside it afterwards.</param>
internal sealed class RichardsWayToGate(Mission freeing, SceneObject gate, Mark atLock) : Component
{
    private const float Every = 0.25f, Thanking = 2.5f, Reading = 3.5f, Earshot = 7.5f; // seconds, and metres
    private const float Hurry = 6, Lead = 6, Slowing = 3; // he stands when he has the lead, and is at full speed some metres short of it
    private const float LastSteps = 9; // metres, which he goes in any case: the rider sees the gate from there
    private const float TurningKey = 0.7f; // seconds
    private const float BeforeGate = 3.5f; // metres

    private static readonly string[][] OnWay =
        [["Fresh air! Come, I have something to show you."], ["Rose planted it for you."], ["I kept the key all these years."]];
    private static readonly string[] AtGate = ["Go on!"];

    private ITaskService _tasks = null!;
    private IPlayer _player = null!;
    private NavMeshNavigator _navigator = null!;
    private SpeechBubbleWUI _bubble = null!;
    private bool _isOpen;

    private Vector3 Rider => _player.CurrentMoveController.Transform.Position;

    protected override void OnStarted() => Run(GoWhenFree());

    [Inject]
    private void Construct(ITaskService tasks, IPlayer player, NavMeshNavigator navigator, SpeechBubbleWUI bubble)
    {
        _tasks = tasks;
        _player = player;
        _navigator = navigator;
        _bubble = bubble;
        bubble.SpeechText.Object.Name = "richard_says"; // for plays
    }

    private IEnumerator<Wait> GoWhenFree()
    {
        var animator = Object.Get<Animator>();
        if (_tasks.ContainsTask(freeing.Id))
        {
            Object.Place(gate.Position, gate.Rotation);
            _bubble.ChangeSpeech(AtGate);
        }
        else
        {
            World.Find<SceneryStage>()?.IsAwaited = IsLocked;
            animator.SetBool(Cues.Waving, true);
            while (!_tasks.ContainsTask(freeing.Id)) yield return Wait.Seconds(Every);
            animator.SetBool(Cues.Waving, false);
            Run(Tell());
            yield return Wait.Seconds(Thanking);
            _navigator.MoveTo(atLock.Position, atLock.Place.Position - atLock.Position);
            while (_navigator.NavMeshAgent.IsOnWay)
            {
                KeepAhead();
                if (Vector3.Distance(Rider, atLock.Position) < BeforeGate) Open();
                yield return Wait.Seconds(Every);
            }
            if (!_isOpen)
            {
                animator.SetBool(Cues.Brushing, true);
                yield return Wait.Seconds(TurningKey);
                animator.SetBool(Cues.Brushing, false);
                Open();
            }
            _navigator.MoveTo(gate);
        }
    }

    private IEnumerator<Wait> Tell()
    {
        foreach (var words in OnWay)
        {
            while (Vector3.Distance(Rider, Object.Position) > Earshot) yield return Wait.Seconds(Every);
            _bubble.HideImmediately(); // or it would be taken for the words before, which may have made room for something
            yield return Wait.Frame;
            _bubble.ChangeSpeech(words);
            _bubble.Show();
            yield return Wait.Seconds(Reading);
        }
        _bubble.Hide();
        _bubble.ChangeSpeech(AtGate);
    }

    /// <summary>Its leaves, and those of the one behind it.</summary>
    private bool IsLocked(Thing thing) => !_isOpen && thing.Piece is ("gate_leaf" or "farm_gate")
        && (thing.During.Until == freeing.Number || thing.During.After == freeing.Number);

    private void Open()
    {
        if (_isOpen) return;
        _isOpen = true;
        World.Find<SceneryProgress>()?.Show();
    }

    private void KeepAhead()
    {
        var lead = Vector3.Distance(Rider, gate.Position) - Vector3.Distance(Object.Position, gate.Position);
        var isNear = Vector3.Distance(Object.Position, gate.Position) < LastSteps;
        _navigator.NavMeshAgent.Speed = isNear ? Hurry : Hurry * Math.Clamp((Lead - lead) / Slowing, 0, 1);
    }
}
