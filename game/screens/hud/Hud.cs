/*
 * Initialize starts the task, tool and resource displays, then the optional timers, the buttons
 * and finally the Initializables, which can therefore rely on everything before them. Elements
 * that join later come through AddElement, which hangs them under the panel of their side.
 */
namespace Kestrum.UI;

/// <summary>Starts its parts in an order in which each finds what it needs.</summary>
public sealed class Hud : UIRootElementMono, IHud
{
    private readonly List<IHudElement> _hudElements = [];

    /// <summary>
    /// Entries may be null: Initialize logs such a gap and goes on, so the remaining buttons still
    /// start.
    /// </summary>
    public BaseButtonUI?[] Buttons { get; init; } = [];
    public HudPanelData[] SidesData { get; init; } = [];

    /// <summary>Whatever else begins with the scene.</summary>
    public IInitializable[] Initializables { get; init; } = [];

    public required ITaskUI TaskUI { get; init; }
    public required ToolLevelUI ToolLevelUI { get; init; }
    public required ResourcesUI ResourcesUI { get; init; }
    public DamageTimeInUI? DamageTimeInUI { get; init; }
    public TimerInUI? VipTimerInUI { get; init; }
    public required BaseButtonUI DismountButton { get; init; }
    public required BaseButtonUI ForestButton { get; init; }
    public required BaseButtonUI GlobalMapButton { get; init; }
    public required BaseButtonUI StablesCollectionButton { get; init; }
    public required BaseButtonUI ShopButton { get; init; }

    public override IProgressOperation Initialize()
    {
        TaskUI.Initialize();
        ToolLevelUI.Initialize();
        ResourcesUI.Initialize();
        DamageTimeInUI?.Initialize();
        VipTimerInUI?.Initialize();
        foreach (var button in Buttons)
        {
            if (button == null) World.Log.Error("[Hud] Found null button in _buttons");
            else button.Initialize();
        }
        foreach (var part in Initializables) part.Initialize();
        return base.Initialize();
    }

    public Rectangle GetResourceTransform(CurrencyType currency) => ResourcesUI.GetResourceTransform(currency);

    public void AddElement(IHudElement element)
    {
        // The first entry for the side wins. If SidesData has none, say for Top_Right, the element
        // goes directly under the HUD's own object.
        var side = Array.Find(SidesData, side => side.HudSideType == element.HudSideType);
        element.SetParent(side?.Parent ?? Object);
        _hudElements.Add(element);
    }

    /// <summary>
    /// Takes the element off the list alone; its object stays under the parent that AddElement gave
    /// it.
    /// </summary>
    public void RemoveElement(IHudElement element) => _hudElements.Remove(element);
}
