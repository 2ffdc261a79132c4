// The namespaces of the game are many and stay as they are, since saved files name them. So nobody has to list them.
global using Core.Income;
global using Engine;
global using GameCore.Gameplay.Breeding;
global using GameCore.Gameplay.Breeding.Enums;
global using GameCore.Gameplay.Currency;
global using GameCore.Gameplay.Riding;
global using GameCore.Gameplay.Riding.Messages;
global using GameModules.GameResources;
global using GameModules.InteractableSystem;
global using GameModules.LevelUpService;
global using GameModules.ResourceSpending;
global using GameModules.TaskSystem;
global using System.Numerics;
global using GameModules.InteractableSystem.Stacking;
