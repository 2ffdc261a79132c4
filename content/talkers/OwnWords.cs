namespace Content.Talkers;

/// <summary>
/// What the rider says himself, over his head: one thing at a time, and nothing while a great moment is shown or he counts what he has earned.
/// </summary>
internal sealed class OwnWords : Component, IOwnWords, IFrameStep
{
    public const float SecondsToRead = 3.5f;

    private const float Breath = 0.5f;
    private const float Elsewhere = 2.5f; // metres from what he has spoken of
    private const float Sitting = 0.7f; // metres that his hat is lower over his feet in the saddle
    private const float Counting = 3, Glance = 2; // seconds: for which coins are his only thought, and after which words give way to them

    private readonly string[] _words = [""];
    private IPlayer _player = null!;
    private Sayings _sayings = null!;
    private SpeechBubbleWUI? _bubble;
    private double _silentAt, _countedAt;
    private Vector3 _overHat;
    private Vector3? _spokenAt;
    private bool _isOfMoment;
    private string? _cutOff; // by the camera, which has gone elsewhere before anybody could read it

    /// <summary>He could say something now, and it would be heard.</summary>
    public bool IsSilent => World.Clock.RealTime >= Math.Max(_silentAt, _countedAt) && !_player.Intent.IsOutOfPicture;

    /// <summary>Once is enough for a good while, whatever he has talked of since.</summary>
    public bool HasSaidLately(string words) => _sayings.SecondsSince(words) < Sayings.Lately;

    /// <summary>It was the last that he has said, be it about another thing of the same kind.</summary>
    public bool HasJustSaid(string words) => words == _words[0] && HasSaidLately(words);

    /// <summary>He has neither been elsewhere nor said anything else since.</summary>
    public bool HasJustSaidHere(string words) => words == WordsHere;

    /// <summary>Who is seen beside his words, since they are about that one.</summary>
    public SceneObject? About { get; private set; }

    /// <summary>What he has said about what is here, until he is elsewhere or says something else.</summary>
    public string? WordsHere => _spokenAt == null ? null : _words[0];

    /// <summary>When he last began to speak.</summary>
    public double SpokeAt { get; private set; }

    private bool IsHardlyRead => World.Clock.RealTime < _silentAt - Breath - SecondsToRead + Glance;

    private Vector3 Here => _player.CurrentMoveController!.Transform.Position;

    void IFrameStep.FrameStep(float seconds)
    {
        if (_spokenAt is not { } spot) return;
        if (Vector3.Distance(spot, Here) > Elsewhere)
        {
            _spokenAt = null;
            _cutOff = null;
            _bubble!.Hide();
        }
        else if (_cutOff != null) SayHere(_cutOff, About);
        else if (IsHardlyRead && _player.Intent.IsOutOfPicture) CutOff();
    }

    /// <summary>About what is here. The words stay behind when he walks on.</summary>
    /// <param name="isOfMoment">Once the camera has been elsewhere they are no longer true.</param>
    public void SayHere(string words, SceneObject? about = null, bool isOfMoment = false)
    {
        if (!IsSilent) return;
        Say(words, about);
        _spokenAt = Here;
        _isOfMoment = isOfMoment;
    }

    /// <summary>Nothing that anybody has to know, so other words may follow at once.</summary>
    public void SayInPassing(string words)
    {
        Say(words);
        _silentAt = World.Clock.RealTime;
    }

    /// <summary>As soon as he would be heard, and whatever was shown is out of the way.</summary>
    public IEnumerator<Wait> SayInTime(Func<string> words, Func<SceneObject?>? about = null)
    {
        yield return Wait.Seconds(Breath);
        while (!IsSilent) yield return Wait.Frame;
        Say(words(), about?.Invoke());
    }

    /// <summary>They are no longer true.</summary>
    public void TakeBack(string words)
    {
        if (words != _words[0]) return;
        _cutOff = null;
        if (!IsSilent) _bubble?.Hide();
    }

    public void Say(string words, SceneObject? about = null)
    {
        if (!IsSilent) return;
        About = about;
        _silentAt = World.Clock.RealTime + SecondsToRead + Breath;
        SpokeAt = World.Clock.Time;
        _bubble ??= MakeBubble();
        _bubble.Object.LocalPosition = _player.CurrentMoveController == _player.MoveController ? _overHat : _overHat - Vector3.UnitY * Sitting;
        _spokenAt = null;
        _cutOff = null;
        _words[0] = words;
        _bubble.ChangeSpeech(_words);
        _bubble.Show();
    }

    /// <summary>His words would hide the number over his hat.</summary>
    private void Count(ResourceUpdateMessage change)
    {
        if (change.ChangeAmount <= 0 || change.ResourceType != CurrencyType.Money || change.EntityType != InteractionEntityType.Player) return;
        _countedAt = World.Clock.RealTime + Counting;
        if (World.Clock.RealTime > _silentAt - SecondsToRead - Breath + Glance) _bubble?.Hide();
    }

    private void CutOff()
    {
        _cutOff = _isOfMoment ? null : _words[0];
        _silentAt = World.Clock.RealTime;
        _bubble!.Hide();
    }

    private SpeechBubbleWUI MakeBubble()
    {
        var bubble = Bubble.OverRider(_player.MoveController.Transform, SecondsToRead);
        bubble.SpeechText.Object.Name = "rider_says"; // for plays
        _overHat = bubble.Object.LocalPosition;
        return bubble;
    }

    [Inject]
    private void Construct(IPlayer player, IMessagingClient messages, Sayings sayings)
    {
        messages.Subscribe<ResourceUpdateMessage>(Count, SubscriptionType.Disposable);
        _player = player;
        _sayings = sayings;
    }
}
