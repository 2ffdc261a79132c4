/*
 * Leads the four limbs toward targets by a weight that is blended over time and handed to the
 * Animator through Apply. Each limb has a Reach that holds its target, its weight and whether it
 * works; Hold and LetGo go through all three. Carrying and riding both want the hands, so two
 * flags remember what is going on, and riding wins. Construct has to run first, since it fills in
 * the callbacks that the blends use.
 */
namespace GameCore.Gameplay;

/// <summary>Bends hands and feet toward what they hold or stand on, more and more.</summary>
public class CharacterIKController : Component, IHolderOwnerIKController, IRiderIKController
{
    private const float ChangeTime = 0.5f, Shortest = 0.01f;

    /// <summary>
    /// Indexed by (int)goal, so the order must follow the values of Limb.
    /// </summary>
    private readonly Reach[] _reaches = [new(Limb.LeftFoot), new(Limb.RightFoot), new(Limb.LeftHand), new(Limb.RightHand)];
    private bool _isCarrying, _isRiding; // the reins come first, and a load is taken up again afterwards

    public IReadOnlyList<IKSettings> Settings { get; init; } = [];

    protected Animator Animator { get; private set; } = null!;

    /// <summary>A limb is led only while it works.</summary>
    public void ChangeWorkIK(Limb goal, bool isWorking)
    {
        _reaches[(int)goal].IsWorking = isWorking;
        Apply(goal);
    }

    public void ChangeIKTarget(Limb goal, SceneObject? target)
    {
        _reaches[(int)goal].Target = target ?? DefaultTargetOf(goal);
        Apply(goal);
    }

    public void ChangeIKWeight(Limb goal, float weight, float changeTime, Action<float>? onUpdate = null, Action? onEnd = null)
    {
        var reach = _reaches[(int)goal];
        reach.Change.Stop();
        reach.OnUpdate = onUpdate;
        // The new blend starts from the weight reached so far, and a zero time becomes 0.01 s.
        reach.Change = World.Tweens.Number(reach.Weight, weight, changeTime > 0 ? changeTime : Shortest, reach.Weigh!).TiedTo(Object).OnComplete(onEnd);
    }

    public void EnableHandsCarryIK(float handsOffset)
    {
        Spread(Limb.RightHand, handsOffset);
        Spread(Limb.LeftHand, -handsOffset);
        _isCarrying = true;
        // In the saddle the targets are spread and the flag is set, but the hands stay on the
        // reins until DisableRidingIK takes up the load.
        if (!_isRiding) HoldLoad();
    }

    public void DisableHandsCarryIK()
    {
        _isCarrying = false;
        if (_isRiding) return;
        LetGo(Limb.RightHand);
        LetGo(Limb.LeftHand);
    }

    public void EnableRidingIK(SceneObject? rightHand, SceneObject? leftHand, SceneObject? rightFoot, SceneObject? leftFoot)
    {
        _isRiding = true;
        Hold(Limb.RightHand, rightHand);
        Hold(Limb.LeftHand, leftHand);
        Hold(Limb.RightFoot, rightFoot);
        Hold(Limb.LeftFoot, leftFoot);
    }

    public void DisableRidingIK()
    {
        _isRiding = false;
        foreach (var reach in _reaches) LetGo(reach.Goal);
        // After the loop, so that the hands turn from fading out to holding again, while the feet
        // go on down to 0.
        if (_isCarrying) HoldLoad();
    }

    public void LookAt(Vector3 target, float weight) => Animator.LookAt(target, weight);

    [Inject]
    private void Construct()
    {
        Animator = Object.Get<Animator>();
        foreach (var reach in _reaches)
        {
            reach.Weigh = Weighing(reach);
            reach.Rest = Resting(reach.Goal);
        }
    }

    private void HoldLoad()
    {
        Hold(Limb.RightHand, null);
        Hold(Limb.LeftHand, null);
    }

    private void Hold(Limb goal, SceneObject? target)
    {
        ChangeIKTarget(goal, target);
        ChangeIKWeight(goal, 1, ChangeTime);
        ChangeWorkIK(goal, true);
    }

    private void LetGo(Limb goal)
    {
        ChangeIKTarget(goal, null);
        // The limb goes on working until the weight is 0 and Rest switches it off; switched off at
        // once, Apply would send 0 and it would snap back.
        ChangeIKWeight(goal, 0, ChangeTime, onEnd: _reaches[(int)goal].Rest);
    }

    private Action Resting(Limb goal) => () => ChangeWorkIK(goal, false);

    private Action<float> Weighing(Reach reach) => weight =>
    {
        // Stored first, as Apply reads it.
        reach.Weight = weight;
        Apply(reach.Goal);
        reach.OnUpdate?.Invoke(weight);
    };

    private void Spread(Limb hand, float x)
    {
        if (DefaultTargetOf(hand) is { } target) target.LocalPosition = target.LocalPosition with { X = x };
    }

    private SceneObject? DefaultTargetOf(Limb goal)
    {
        for (var i = 0; i < Settings.Count; i++)
            if (Settings[i].Goal == goal) return Settings[i].DefaultTarget;
        return null;
    }

    private void Apply(Limb goal)
    {
        var reach = _reaches[(int)goal];
        // The weight is kept while the limb does not work, and counts again once it does.
        Animator.Reach(goal, reach.Target, reach.IsWorking ? reach.Weight : 0);
    }

    private sealed class Reach(Limb goal)
    {
        public Limb Goal => goal;
        public SceneObject? Target;
        public float Weight;
        public bool IsWorking;
        public Tween Change;
        public Action<float>? Weigh, OnUpdate;
        public Action? Rest;
    }
}
