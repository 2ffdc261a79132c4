namespace Content.Places;

/// <summary>The rider says hello to a foal: off the horse and over the fence if need be, and with empty hands.</summary>
/// <param name="beside">Where he stands while others have the pen: the player looks past him at them.</param>
internal sealed class FoalFriend(SceneObject beside) : Component, IFoalFriend, IDynamicPosition
{
    private const float Arm = 0.88f, Room = 1.4f, BehindFoal = 0.15f, BeforeParents = 0.2f; // metres from the foal, and away from or toward the player
    private const float Pen = 3.4f, BesideHim = 2.2f; // metres: from its middle to beyond the fence, and from him to his horse
    private const float Before = 6; // metres from its middle: who stands nearer to the camera hides nobody there
    private const float FaceSeen = 0.3f;
    private const float Patience = 2, OnSpot = 0.25f; // seconds, metres
    private const float Turning = 0.25f, Stepping = 0.45f, Vaulting = 0.7f;

    private IPlayer _player = null!;
    private SceneObject? _foal;
    private Routine _coming;
    private bool _isWithFoal;

    public SceneObject Body => _player.MoveController.Transform;

    /// <summary>Where he looks: at the foal, and a little toward the player, who wants to see his face.</summary>
    Vector3 IDynamicPosition.Position => _foal!.Parent!.Position - Vector3.UnitZ * (BeforeParents + FaceSeen);

    private Animator Figure => Body.Get<Animator>();

    private CharacterItemHolderController Arms => Body.Get<CharacterItemHolderController>();

    public void StepOut()
    {
        var rider = _player.CurrentMoveController.Transform;
        var spot = StepOut(rider, 0);
        if (rider == Body) Body.TurnTo(Angles.Look((Object.Position - spot).WithY(0)), Turning); // he does not miss it either
        LeadHorseOut();
    }

    public Routine Greet(SceneObject foal)
    {
        _foal = foal;
        _isWithFoal = true;
        return _coming = Run(Come());
    }

    public void StandBack()
    {
        Figure.SetBool(Cues.Kneeling, false);
        Body.JumpTo(Beside(Room, -BeforeParents), height: 0.1f, Stepping);
    }

    public void Rejoice() => _player.AnimatorController.PlayBeamingAnimation();

    public void Leave()
    {
        _coming.Stop();
        _isWithFoal = false;
        Figure.SetBool(Cues.Kneeling, false);
        _player.DisableFullBodyLookAt();
        _player.ShowTool(true);
        Arms.PutAside(false);
    }

    [Inject]
    private void Construct(IPlayer player) => _player = player;

    private void LeadHorseOut()
    {
        if (World.Find<MountHub>() is { IsMounted: false, RidingHorseActor.Object: var horse }) StepOut(horse, BesideHim);
    }

    private Vector3 StepOut(SceneObject one, float aside)
    {
        if (!IsInWay(one.Position - Object.Position)) return one.Position;
        var spot = World.Space.Ways.NearestFree(beside.Position - Vector3.UnitZ * aside);
        one.JumpTo(spot, height: 1, Vaulting);
        if (one == _player.CurrentMoveController.Transform) World.Find<Intent>()?.BeLed(Vaulting);
        return spot;
    }

    /// <summary>In the pen, or between it and the camera, which looks north.</summary>
    private static bool IsInWay(Vector3 fromPen) => fromPen.Length() < Pen || fromPen.Length() < Before && -fromPen.Z > MathF.Abs(fromPen.X);

    private IEnumerator<Wait> Come()
    {
        yield return Wait.UntilEnd(World.Find<BackInSaddle>()!.LetRiderOff(() => _isWithFoal));
        LeadHorseOut(); // the family trots home through the gate
        _player.ShowTool(false);
        Arms.PutAside(true); // a load would hide the foal's face
        var spot = Beside(Arm, BehindFoal); // his hat would hide its head
        if (World.Space.Ways.IsStraight(Body.Position, spot))
        {
            _player.StepUpTo(spot);
            for (var left = Patience; left > 0 && Vector3.Distance(Body.Position, spot) > OnSpot; left -= World.Clock.Delta) yield return Wait.Frame;
            Body.MoveTo(spot, Turning);
        }
        else yield return Body.JumpTo(spot, height: 1, Vaulting).UntilEnd();
        _player.EnableFullBodyLookAt(this);
        yield return Wait.Seconds(Turning);
        Figure.SetBool(Cues.Kneeling, true);
    }

    /// <summary>On the side from which he comes, so that both are seen from the side.</summary>
    private Vector3 Beside(float distance, float behind)
    {
        var cradle = _foal!.Parent!.Position;
        var side = Body.Position.X < cradle.X ? -1 : 1;
        return (cradle + new Vector3(side * distance, 0, behind)).WithY(Body.Position.Y);
    }
}
