namespace GameCore.Feel;

/// <summary>One movement of a state.</summary>
internal interface IFeelModule
{
    void Enter(FeelController controller);

    /// <summary>Stops. Nobody has to put anything back: the controller does.</summary>
    void Exit(bool immediate);
}
