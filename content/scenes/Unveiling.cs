using Content.Sounds;
using Content.Tables;

namespace Content.Scenes;

/// <summary>
/// Whoever has cleared something ahead of time is elsewhere when its mission comes and finds it done. What opens or comes to stand with that
/// waits until he sees it: he comes by, or he rests somewhere and the camera goes there.
/// </summary>
public sealed class Unveiling(SceneryStage stage) : Component
{
    private const float Rest = 0.4f, Look = 1.8f; // seconds
    private const float Still = 0.6f; // seconds for which one sees the gate that is about to open, or there would only be an empty way
    private const float AtHand = 6; // metres

    private Intent _rider = null!;
    private ICameraController _camera = null!;
    private Routine _waiting;

    /// <summary>Whether there is anything to wait for. A film shows its own.</summary>
    /// <param name="missionId">The one that has just ended.</param>
    /// <param name="show">Brings the scenery up to date.</param>
    public bool TryBegin(string missionId, Action show)
    {
        _waiting.Stop(); // what has waited until now comes along with this
        if (World.Find<TaskLoader>() is not { CurrentTask: { WasFoundDone: true } task } || task.Objective.UniqueID != missionId) return false;
        var mission = Array.Find(MissionTable.All, mission => mission.Id == missionId);
        if (mission == null || mission.Gives(GiftKind.Film) != null || stage.FindNews(mission) is not { } news) return false;
        _waiting = Run(Await(news, show));
        return true;
    }

    [Inject]
    private void Construct(Intent rider, ICameraController camera)
    {
        _rider = rider;
        _camera = camera;
    }

    private IEnumerator<Wait> Await(SceneObject news, Action show)
    {
        for (var from = World.Clock.Time; _rider.Stood(from) < Rest;)
        {
            yield return Wait.Frame; // the next mission's own hint goes first
            if (_rider.IsOutOfPicture) from = World.Clock.Time;
            else if (IsSeen(news.Position))
            {
                Unveil();
                yield break;
            }
        }
        _camera.FocusTarget(news, Look, onFocused: () => _waiting = Run(Open()), onComplete: show);

        IEnumerator<Wait> Open()
        {
            if (news.IsActive) yield return Wait.Seconds(Still);
            Unveil();
        }

        void Unveil()
        {
            show();
            if (news.IsActive) news.Add(new Heard("place-built") { OnAppearing = false }).Play();
        }
    }

    private bool IsSeen(Vector3 spot) => Vector3.Distance(_rider.Here, spot) < AtHand || _camera.WillShow(spot);
}
