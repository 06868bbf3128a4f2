#pragma warning disable // Signatures of the contract; the file is still to be filled.

namespace Diorama;

public sealed record AppOptions
{
    public required string Name { get; init; }
    public string Title { get; init; } = default!;
    public HostKind Host { get; init; } = default!;
    public string ContentFolder { get; init; } = default!;
    public string? DataFolder { get; init; } = default!;
    public int Width { get; init; } = default!;
    public int Height { get; init; } = default!;
    public ulong Seed { get; init; } = default!;
    public bool AllowNetwork { get; init; } = default!;
    public DateTimeOffset? WallStart { get; init; } = default!;
}
