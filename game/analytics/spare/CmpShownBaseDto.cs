namespace Brisko.PrivacyAPI.Dto;

/// <summary>The player was asked for his consent.</summary>
public record CmpShownBaseDto : BaseAgeGateInfoDto;

public sealed record CmpResurfaceShownDto : CmpShownBaseDto;

public sealed record CmpManualShownDto : CmpShownBaseDto;

public sealed record AgeGateCmpShownDto : CmpShownBaseDto;
