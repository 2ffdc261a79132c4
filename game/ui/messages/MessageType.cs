namespace Kestrum.Modules.PopUpMessages;

public enum MessageType { TextMessage, NoEnoughMoney, NoAdsAvailable, NoInternetConnection, NoEquipped }
