namespace GameModules.InteractableSystem.Stacking;

/// <summary>Somebody who can hold tools.</summary>
public interface IToolController
{
    void AddTool(ITool tool);

    void RemoveTool(ITool tool);
}
