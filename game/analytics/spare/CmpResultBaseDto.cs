namespace Brisko.PrivacyAPI.Dto;

/// <summary>What the player has answered when he was asked for his consent.</summary>
internal record CmpResultBaseDto : BaseAgeGateInfoDto
{
    public CmpResultEnumDto CmpResult { get; set; }
}

internal sealed record CmpResurfaceResultDto : CmpResultBaseDto;

internal sealed record CmpManualResultDto : CmpResultBaseDto;

internal sealed record AgeGateCmpResultDto : CmpResultBaseDto;

internal enum CmpResultEnumDto { AcceptAll = 1, DenyAll = 2, Custom = 3 }
