/*
 * Names the template from which UnmaskUIService spawns its overlays.
 */
namespace Kestrum.Features.Unmask;

public sealed record UnmaskServiceConfig(Template UnmaskUI);
