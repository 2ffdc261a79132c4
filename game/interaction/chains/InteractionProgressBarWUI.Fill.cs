namespace GameModules.InteractableSystem;

public sealed partial class InteractionProgressBarWUI
{
    /// <summary>Follows a value from 0 to 1, a little behind.</summary>
    public void Fill(float value) { }

    public void ResetFill() { }

    public void ChangeState(State state) => CurrentState = state;
}
