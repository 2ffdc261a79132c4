namespace GameCore.Gameplay.Interactable;

/// <summary>Changes how things look, such as a lamp that is lit while a place works.</summary>
internal sealed class SetPropertyBlockInteractionBehavior : InteractionBehaviorBase
{
    public IReadOnlyList<View> TargetRenderers { get; init; } = [];
    public IReadOnlyList<PropertyBlockSetter> Setters { get; init; } = [];

    /// <summary>How they look before the first time, if that is not how they were made.</summary>
    public IReadOnlyList<PropertyBlockSetter> DefaultSetters { get; init; } = [];

    public override void Initialize(IInteractablePlace place)
    {
        base.Initialize(place);
        Apply(DefaultSetters);
    }

    public override void StartInteraction()
    {
        Apply(Setters);
        CompleteInteraction();
    }

    private void Apply(IReadOnlyList<PropertyBlockSetter> setters)
    {
        foreach (var renderer in TargetRenderers)
            foreach (var setter in setters) setter.SetProperty(renderer);
    }
}
