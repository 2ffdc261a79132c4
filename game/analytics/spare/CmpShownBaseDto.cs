namespace Brisko.PrivacyAPI.Dto;

/// <summary>The player was asked for his consent.</summary>
internal record CmpShownBaseDto : BaseAgeGateInfoDto;

internal sealed record CmpResurfaceShownDto : CmpShownBaseDto;

internal sealed record CmpManualShownDto : CmpShownBaseDto;

internal sealed record AgeGateCmpShownDto : CmpShownBaseDto;
