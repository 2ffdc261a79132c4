namespace GameModules.InteractableSystem.Stacking;

public interface IHolderOwnerIKController
{
    /// <summary>Puts the hands around what is carried, this far from its middle.</summary>
    void EnableHandsCarryIK(float handsOffset);

    void DisableHandsCarryIK();
}
