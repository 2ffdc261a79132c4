using Content.Horses;
using Content.Scenes;
using Content.Talkers;

namespace Content.Stables;

/// <summary>When the rider has come to her window, he turns to her; Clover has the picture to herself and lets him know what she wishes for.</summary>
internal sealed class CloversHello(SceneObject figure, string missionId) : Component, IFrameStep
{
    private IPlayer _player = null!;
    private TaskLoader _story = null!;
    private bool _hasGreeted;

    void IFrameStep.FrameStep(float seconds)
    {
        if (_hasGreeted || !_story.HasJustReached(missionId)) return;
        _hasGreeted = true;
        if (figure.Active) Run(Greet());
        else Run(World.Find<OwnWords>()!.SayInTime(static () => "Clover's old window! She deserves a warmer stall.")); // he may have come on her back
    }

    protected override void OnStarted() => _story = World.Find<TaskLoader>()!;

    [Inject]
    private void Construct(IPlayer player) => _player = player;

    private IEnumerator<Wait> Greet()
    {
        var rider = _player.CurrentMoveController.Transform;
        rider.TurnTo(Angles.Look((figure.Position - rider.Position).WithY(0)), HorseCloseUp.Approach).With(Ease.InOutSine);
        var closeUp = HorseCloseUp.Begin(Object, figure, figure.Position, CloseUps.CloversWindow);
        yield return Wait.Seconds(HorseCloseUp.Approach);
        figure.Get<HorseGreeting>().Greet();
        closeUp.Cheer();
    }
}
