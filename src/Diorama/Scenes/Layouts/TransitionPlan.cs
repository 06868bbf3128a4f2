namespace Diorama.Scenes;

internal sealed record TransitionPlan(string Name, IReadOnlyList<TrackPlan> Tracks);
