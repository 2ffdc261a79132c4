namespace Content.Talkers;

/// <summary>Richard waits behind the fallen trees. Once they are gone, he goes ahead of the rider to the garden's gate.</summary>
internal sealed class RichardsWayToGate(string freeing, SceneObject gate) : Component
{
    private const float Every = 0.25f, Thanking = 2.5f;
    private const float Hurry = 6, Lead = 6, Slowing = 3; // he stands when he has the lead, and is at full speed some metres short of it

    private static readonly string[] Thanks = ["Fresh air! Come, I have something to show you."];
    private static readonly string[] AtGate = ["I kept the key all these years.", "Go on. Rose planted it for you."];

    private ITaskService _tasks = null!;
    private IPlayer _player = null!;
    private NavMeshNavigator _navigator = null!;
    private SpeechBubbleWUI _bubble = null!;

    protected override void OnStarted() => Run(GoWhenFree());

    [Inject]
    private void Construct(ITaskService tasks, IPlayer player, NavMeshNavigator navigator, SpeechBubbleWUI bubble)
    {
        _tasks = tasks;
        _player = player;
        _navigator = navigator;
        _bubble = bubble;
    }

    private IEnumerator<Wait> GoWhenFree()
    {
        var animator = Object.Get<Animator>();
        if (_tasks.ContainsTask(freeing)) Object.Place(gate.Position, gate.Rotation);
        else
        {
            animator.SetBool(Cues.Waving, true);
            while (!_tasks.ContainsTask(freeing)) yield return Wait.Seconds(Every);
            animator.SetBool(Cues.Waving, false);
            _bubble.ChangeSpeech(Thanks);
            _bubble.Show();
            yield return Wait.Seconds(Thanking);
            _navigator.MoveTo(gate);
            while (_navigator.NavMeshAgent.IsOnWay)
            {
                KeepAhead();
                yield return Wait.Seconds(Every);
            }
        }
        _bubble.ChangeSpeech(AtGate);
    }

    private void KeepAhead()
    {
        var rider = _player.CurrentMoveController.Transform.Position;
        var lead = Vector3.Distance(rider, gate.Position) - Vector3.Distance(Object.Position, gate.Position);
        _navigator.NavMeshAgent.Speed = Hurry * Math.Clamp((Lead - lead) / Slowing, 0, 1);
    }
}
