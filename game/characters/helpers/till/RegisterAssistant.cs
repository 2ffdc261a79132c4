namespace GameCore.Gameplay.AI;

/// <summary>Serves at whichever till has guests and nobody behind it.</summary>
public sealed class RegisterAssistant : Assistant<RegisterAssistantContext>
{
    /// <summary>The till that was chosen last.</summary>
    public RegistrationSpot? TargetSpot { get; set; }

    protected override void BeginWork()
    {
        TargetSpot = null;
        Enter<FindWorkplaceRegisterAssistantState>();
    }
}
