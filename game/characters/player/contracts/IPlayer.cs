namespace GameCore.Gameplay;

/// <summary>The rider, as breaking, missions and riding see him.</summary>
public interface IPlayer
{
    PlayerInteractionState CurrentInteractionState { get; }

    IPlayerAnimatorController AnimatorController { get; }

    /// <summary>His own feet.</summary>
    IPlayerMoveController MoveController { get; }

    /// <summary>What carries him right now.</summary>
    IPlayerMoveController CurrentMoveController { get; }

    SceneObject CameraTarget { get; }

    Intent Intent { get; }

    /// <summary>Stands still on his own feet, with empty hands, and in no great moment.</summary>
    bool IsCanBreak { get; }

    bool IsMoving { get; }

    /// <summary>Somebody wants him to go on, also where he cannot.</summary>
    bool IsSteered { get; }

    bool IsHandsEmpty { get; }

    /// <summary>Stands where something waits for him: goods, a price, a guest, his horse.</summary>
    bool IsInArea { get; }

    /// <summary>Stands where he hands something over or works, as helpers do.</summary>
    bool IsAtWork { get; }

    void Initialize();

    void ChangeInteractionState(PlayerInteractionState state);

    /// <summary>Goes there, on his own feet or his horse's, until he is steered or something holds him up.</summary>
    void StepUpTo(Vector3 spot);

    void EnableFullBodyLookAt(IDynamicPosition target);

    void DisableFullBodyLookAt();

    /// <summary>Carries his tool on his back, or has put it away altogether.</summary>
    void ShowTool(bool isSeen);

    /// <summary>Whatever he carries falls, and is lost.</summary>
    void ClearHands();

    /// <summary>Whatever he carries goes behind the saddle if his horse is at hand, or else flies back to where it is fetched.</summary>
    void FreeHands();
}
